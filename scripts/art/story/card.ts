/*
 * Composes a single card picture at load time from layered SVG strings, listed from back to front:
 * sky, glow with dark hills, the book, the castle and house, the green hills, then trees, cat,
 * mushroom and stars, and last the standing figure. BOOK and HILLS are separate strings so that
 * the buildings can go between them and have their feet covered by the grass. All layers share the
 * card's coordinates, so moving the book means moving everything that grows from it.
 */
import { part } from '../parts.ts';
import { cardPicture, glow, sky, standing } from '../scenery.ts';

/** An open book, out of which its story grows. */
const BOOK = `
  <ellipse cx="424" cy="366" rx="196" ry="14" fill="#3b0a2a" opacity=".35"/>
  <path d="M240 330q92-26 184 8q92-34 184-8v34q-92-24-184 8q-92-32-184-8z" fill="#9f1239"/>
  <path d="M424 338q92-34 184-8v34q-92-24-184 8z" fill="#4c0519" opacity=".4"/>
  <path d="M252 316q86-22 172 12q86-34 172-12v34q-86-22-172 12q-86-34-172-12z" fill="#fff7e6"/>
  <path d="M424 328q86-34 172-12v34q-86-22-172 12z" fill="#f5dcc0"/>
  <path d="M276 330q60-10 124 12M276 342q60-10 124 12M448 342q62-22 124-12M448 354q62-22 124-12" fill="none" stroke="#d9b79a" stroke-width="4" stroke-linecap="round"/>`;

/**
 * Fitted to the open pages by hand: the grass runs from x 272 to 578, inside the pages' 252 to
 * 596, and dips to its lowest point at x 424, the fold of the book. The darker patch starts at
 * that same point, 424 332, and its first curve adds 154 and -14 to reach the right corner at 578
 * 318, so it follows the edge of the grass without a gap. Change one path and the other needs the
 * same change. The pale winding stroke comes last to stay visible on top of both.
 */
const HILLS = `
  <path d="M272 322q40-70 150-74q112-6 156 70q-78-12-154 14q-80-26-152-10z" fill="#5cc878"/>
  <path d="M424 332q76-26 154-14q-20-36-62-54q-10 50-92 68z" fill="#2f9e5f" opacity=".6"/>
  <path d="M420 330q-14-34 12-50q20-14 2-30" fill="none" stroke="#ffe7b8" stroke-width="15" stroke-linecap="round"/>`;

/** For the cards of the long stories. */
export const STORIES_CARD = cardPicture(
  sky('#4c1d95', '#be185d', '#fda4af'),
  `${glow(430, 190, 240, '#ffd9a0')}
  <g fill="#fff" opacity=".8"><circle cx="60" cy="60" r="2.500"/><circle cx="150" cy="110" r="2"/><circle cx="590" cy="60" r="2.500"/><circle cx="548" cy="124" r="2"/><circle cx="306" cy="70" r="2"/></g>
  <path d="M0 330q160-34 330-16q170 12 310-8v100H0z" fill="#831843"/><path d="M0 356q200-24 400-10q140 8 240-8v70H0z" fill="#6b1238"/>`,
  BOOK,
  `${part('castle', 430, 258, { size: 1.14, color: '#8b5cf6' })}${part('house', 322, 300, { size: 0.56, color: '#fb7185' })}`,
  HILLS,
  `${part('tree', 536, 308, { size: 0.72, color: '#34d399' })}${part('pine', 576, 316, { size: 0.5, color: '#10b981' })}
  ${part('cat', 486, 318, { size: 0.42, color: '#fff1c9' })}${part('mushroom', 352, 318, { size: 0.24, color: '#f43f5e' })}
  ${part('star', 236, 126, { size: 0.26, color: '#fde047', turn: -14 })}${part('star', 300, 84, { size: 0.34, color: '#fde047', turn: 8 })}
  ${part('star', 384, 66, { size: 0.24, color: '#fde047', turn: -6 })}`,
  standing(118, 374, 216, { arms: [14, 104], gaze: [0.95, -0.2], antenna: 7 }),
);
