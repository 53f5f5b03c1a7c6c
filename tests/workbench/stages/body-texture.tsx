/*
 * Renders a list of named body designs to textures and shows them in a grid. An entry holds only
 * the fields that differ and is spread over the default design before rendering. The list is built
 * when the effect runs, which is also when its sample pictures are drawn, and all textures are
 * awaited together, so the grid fills in one step. A design that yields no texture keeps its place
 * as a dashed box.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import { useEffect, useState } from 'react';
import {
  BODY_PATTERNS,
  BODY_STICKERS,
  type BodyDesign,
  DEFAULT_BODY_DESIGN,
  MOST_STICKERS,
} from '../../../src/looks/body-design.ts';
import { renderBodyTexture } from '../../../src/looks/body-texture.ts';
import { NAME_FONTS } from '../../../src/looks/robot-choices.ts';

/** A small picture to decorate bodies with: a hill under the sun, or a scribble on nothing. */
function picture(kind: 'photo' | 'scribble', width: number, height: number): string {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d')!;
  // The centre is a share of width and height, the radius a share of the height alone, so the disc
  // stays round in an oblong picture: 0.15 at 400 by 200 is 30 pixels.
  const disc = (x: number, y: number, r: number, fill: string) => {
    context.fillStyle = fill;
    context.beginPath();
    context.arc(x * width, y * height, r * height, 0, 2 * Math.PI);
    context.fill();
  };
  if (kind === 'photo') {
    context.fillStyle = '#7dd3fc';
    context.fillRect(0, 0, width, height);
    disc(0.75, 0.3, 0.15, '#fde047');
    // The centre lies below the lower edge, so only a cap shows: at height 200 the centre is at
    // 240 and the radius 120, and the hill rises to y 120.
    disc(0.4, 1.2, 0.6, '#22c55e');
  } else {
    context.lineWidth = 10;
    context.lineCap = 'round';
    context.strokeStyle = '#ef4444';
    context.beginPath();
    context.moveTo(0.2 * width, 0.3 * height);
    context.bezierCurveTo(0.9 * width, 0, 0.1 * width, height, 0.8 * width, 0.7 * height);
    context.stroke();
  }
  // PNG keeps transparency, which the scribble needs, since nothing is filled behind its line.
  return canvas.toDataURL('image/png');
}

const stickerSheets = (): [string, Partial<BodyDesign>][] => {
  // Pairs of x and y for five places: sticker 2 reads entries 4 and 5, the middle. MOST_STICKERS
  // must not exceed five, or the lookup runs past the end.
  const spots = [0.25, 0.25, 0.75, 0.25, 0.5, 0.5, 0.25, 0.75, 0.75, 0.75];
  // Makes full sheets only, as Array.from drops the fraction of a length: at 5 to a sheet, 12
  // stickers would give 2 sheets.
  return Array.from({ length: BODY_STICKERS.length / MOST_STICKERS }, (_, sheet) => {
    const stickers = BODY_STICKERS.slice(sheet * MOST_STICKERS, (sheet + 1) * MOST_STICKERS);
    return [
      stickers.map(({ id }) => id).join(' '),
      {
        stickers: stickers.map(({ id }, index) => ({
          id,
          x: spots[2 * index]!,
          y: spots[2 * index + 1]!,
          size: 0.36,
          rot: 0,
        })),
      },
    ];
  });
};

/**
 * The names double as React keys, so they have to differ.
 */
const designs = (): [string, Partial<BodyDesign>][] => [
  ...BODY_PATTERNS.map(({ id }): [string, Partial<BodyDesign>] => [id, { pattern: id }]),
  ['flames, red on dark', { pattern: 'flames', color1: '#0f172a', color2: '#ef4444' }],
  ['camo, greens', { pattern: 'camo', color1: '#166534', color2: '#a3e635' }],
  ['drawing', { drawing: picture('scribble', 256, 256) }],
  ['image', { image: picture('photo', 400, 200) }],
  ['image, cover', { image: picture('photo', 400, 200), imageFit: 'cover', imageScale: 1 }],
  ['image, turned', { image: picture('photo', 200, 300), imageRot: 30 }],
  ['image that does not decode', { image: 'data:image/png;base64,AAAA', pattern: 'dots' }],
  ...stickerSheets(),
  ...NAME_FONTS.map(({ id, fa }): [string, Partial<BodyDesign>] => [
    `text, ${id}`,
    { text: `${fa} Aa ۱۰!`, textFont: id, textY: 0.5 },
  ]),
  ['long text', { text: 'تیم عقاب‌ها!', textSize: 0.4, textY: 0.5 }],
  [
    'everything',
    {
      pattern: 'stripes',
      drawing: picture('scribble', 256, 256),
      image: picture('photo', 400, 200),
      imageScale: 0.5,
      stickers: [{ id: 'rocket', x: 0.2, y: 0.2, size: 0.3, rot: 45 }],
      text: 'Bexi 7',
    },
  ],
];

/** Every pattern and every layer that a robot's body can wear. */
export default function BodyTextureStage() {
  const [sheet, setSheet] = useState<{ name: string; texture?: string }[]>([]);
  useEffect(() => {
    const render = designs().map(async ([name, design]) => ({
      name,
      texture: await renderBodyTexture({ ...DEFAULT_BODY_DESIGN, ...design }),
    }));
    // Keeps the order of the list, whichever texture is ready first. A single rejection would
    // leave the grid empty, so a picture that can't be decoded must not make the rendering reject.
    Promise.all(render).then(setSheet);
  }, []);
  return (
    <ul className="grid grid-cols-7 gap-4 p-4 text-xs" dir="ltr">
      {sheet.map(({ name, texture }) => (
        <li key={name}>
          {texture ? (
            <img className="w-full rounded-2xl" src={texture} alt={name} />
          ) : (
            <div className="aspect-square rounded-2xl border-2 border-dashed" />
          )}
          {name}
        </li>
      ))}
    </ul>
  );
}
