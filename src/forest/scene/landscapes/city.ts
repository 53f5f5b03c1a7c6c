/*
 * Supplies the layers of a night city as one Landscape object: stars, far towers, nearer towers
 * with windows, domes in front and a big wheel. Towers in both distances share one outline
 * builder, which fills the shape and also clips the light on it. The far layer places its own
 * towers across the width, while the nearer ones draw around an origin that is already set.
 */
import {
  type Brush,
  box,
  disc,
  fill,
  glow,
  line,
  mix,
  scatter,
  shade,
  shape,
  sheer,
  tint,
} from '../brush.ts';
import { VIEW_HEIGHT } from '../view.ts';
import type { Landscape } from './landscape.ts';

/**
 * The order counts, since both tower layers pick a roof by its index.
 */
const ROOFS = ['flat', 'dome', 'slant', 'steps'] as const;

/** The outline of a tower that stands on the origin. */
function tower(c: Brush, w: number, h: number, roof: (typeof ROOFS)[number]): void {
  // The foot lies at y 0 and up is negative. The path stays open, as fill and clip close it along
  // the foot.
  const half = w / 2;
  c.moveTo(-half, 0);
  if (roof === 'dome') {
    c.lineTo(-half, -h + half * 0.8);
    // With these control points the crown comes out almost exactly at -h, so a dome is as tall as
    // a flat roof.
    c.bezierCurveTo(-half, -h - half * 0.25, half, -h - half * 0.25, half, -h + half * 0.8);
  } else if (roof === 'slant') {
    c.lineTo(-half, -h);
    c.lineTo(half, -h + w * 0.28);
  } else if (roof === 'steps') {
    c.lineTo(-half, -h + 22);
    c.lineTo(-half * 0.6, -h + 22);
    c.lineTo(-half * 0.6, -h);
    c.lineTo(half * 0.6, -h);
    c.lineTo(half * 0.6, -h + 22);
    c.lineTo(half, -h + 22);
  } else {
    c.lineTo(-half, -h);
    c.lineTo(half, -h);
  }
  c.lineTo(half, 0);
}

export const CITY: Landscape = {
  every: 5,
  apart: 88,
  haze: [0.5, 0.5],
  sky(c, _theme, width) {
    for (let star = 0; star < width / 14; star++) {
      // The cube keeps most stars small: a scatter of 0.5 gives 0.84, not 1.25.
      const size = 0.7 + 1.1 * scatter(star, 7) ** 3;
      disc(
        c,
        scatter(star) * width,
        330 * scatter(star, 2) ** 1.4,
        size,
        sheer('#ffffff', 0.35 + 0.6 * scatter(star, 4)),
      );
    }
  },
  far(c, { far, sky }, hills, step, width) {
    const color = mix(far, sky[1], 0.36);
    // Towers are centred on their step, so the loop goes on past the right side to cover the edge.
    // Heights repeat after 64.
    for (let n = 0; n * step < width + step; n++) {
      const w = step * (0.86 + 0.5 * scatter(n, 2));
      c.save();
      c.translate(n * step, VIEW_HEIGHT);
      const h = VIEW_HEIGHT * (0.32 + 0.34 * hills[n % 64]);
      fill(c, mix(color, far, scatter(n) * 0.35), () => tower(c, w, h, ROOFS[n % 4]));
      if (n % 5 === 2) line(c, 2, color, [0, -h], [0, -h - 26]);
      c.restore();
    }
  },
  mid(c, { mid, far, accent }, { w, h, k }) {
    const wide = w * 1.08;
    const tall = h * 1.18;
    // The factor stays below 4 so that a k of 1 still gives the last roof; a k of 0.5 gives index
    // 1, the dome.
    const roof = ROOFS[Math.floor(k * 3.99)];
    const wall = mix(mid, far, 0.3 * (1 - k));
    if (roof === 'flat' || roof === 'dome') {
      line(c, 3, wall, [0, -tall], [0, -tall - 30]);
      glow(c, 0, -tall - 31, 15, '#fb7185', 0.8);
      disc(c, 0, -tall - 31, 3.2, '#fda4af');
    }
    fill(c, wall, () => tower(c, wide, tall, roof));
    c.save();
    c.beginPath();
    tower(c, wide, tall, roof);
    c.clip();
    c.fillStyle = shade(wall, 0.3);
    // Shades the right 17 percent of the wall; the rest of the rectangle lies outside the clip.
    c.fillRect(wide / 2 - wide * 0.17, -tall - 10, wide, tall + 10);
    c.fillStyle = sheer(tint(accent, 0.3), 0.5);
    c.fillRect(-wide / 2, -tall - 10, 3, tall + 10);
    c.restore();
    // Other roofs need more room: 42 puts the windows below the shoulders of a stepped tower,
    // which lie 22 down.
    const top = roof === 'flat' ? 16 : 42;
    for (let y = -tall + top; y < -12; y += 22) {
      for (let x = -wide / 2 + 9; x < wide / 2 - 18; x += 15) {
        // Columns are 15 apart, a multiple of 3, so a row is lit or dark as a whole. Rows are 22
        // apart, which moves the remainder by 1, so one in three is dark while the sum stays
        // positive.
        const isLit = (Math.floor(x + 200) + Math.floor(y + 600) + Math.floor(100 * k)) % 3 < 2;
        box(c, x, y, 7, 10, 1.5, isLit ? 'rgba(253,224,71,.4)' : 'rgba(30,20,80,.28)');
      }
    }
  },
  near(c, { near }, { r, n }) {
    fill(c, near, () => c.arc(0, 12, r, Math.PI, 0));
    fill(c, tint(near, 0.12), () => {
      c.arc(0, 12, r, Math.PI, 1.72 * Math.PI);
      // Runs back along the same circle moved 7 right and 8 down, which leaves a bright crescent
      // on the upper left.
      c.arc(7, 20, r, 1.72 * Math.PI, Math.PI, true);
    });
    c.save();
    c.beginPath();
    c.arc(0, 12, r, Math.PI, 0);
    c.clip();
    for (const part of [0.35, 0.72]) {
      c.lineWidth = 2;
      c.strokeStyle = sheer('#a78bfa', 0.22);
      c.beginPath();
      c.ellipse(0, 12, r * part, r, 0, Math.PI, 0);
      c.stroke();
    }
    // The lamps lie evenly around the middle. With n at 0, numbers 0 and 3 are blue and the others
    // yellow.
    for (let lamp = 0; lamp < 5; lamp++) {
      box(
        c,
        (lamp - 2) * r * 0.34 - 5,
        -r * 0.16,
        10,
        6,
        2,
        (lamp + n) % 3 ? 'rgba(253,224,71,.55)' : 'rgba(103,232,249,.55)',
      );
    }
    c.restore();
  },
  landmark(c, { near }) {
    // The big wheel of the fair.
    const [y, r] = [-104, 74];
    line(c, 7, shade(near, 0.1), [-40, 6], [0, y], [40, 6]);
    glow(c, 0, y, r * 1.5, '#f0abfc', 0.35);
    c.lineWidth = 4;
    c.strokeStyle = '#c4b5fd';
    c.beginPath();
    c.arc(0, y, r, 0, 2 * Math.PI);
    c.stroke();
    for (let spoke = 0; spoke < 8; spoke++) {
      // Only the position turns with the spoke, so the cabins hang upright. Four colours on eight
      // spokes give opposite cabins the same one.
      const angle = (spoke * Math.PI) / 4 + 0.2;
      const [x, end] = [Math.cos(angle) * r, y + Math.sin(angle) * r];
      line(c, 2, '#a78bfa', [0, y], [x, end]);
      const color = ['#fb7185', '#fde047', '#34d399', '#38bdf8'][spoke % 4];
      shape(
        c,
        shade(color, 0.35),
        [x - 9, end + 3],
        [x + 9, end + 3],
        [x + 6, end + 15],
        [x - 6, end + 15],
      );
      fill(c, color, () => c.arc(x, end + 4, 9, Math.PI, 0));
    }
    disc(c, 0, y, 8, '#fde047');
  },
};
