import { useState } from 'react';
import { useI18n } from '../../kit/i18n.tsx';
import { makeText } from '../../kit/text.ts';
import {
  BODY_COLOR_SWATCHES,
  BODY_PATTERNS,
  BODY_STICKERS,
  BODY_TEXT_LENGTH,
  type BodyDesign,
  IMAGE_SCALES,
  MOST_STICKERS,
  STICKER_SIZES,
  TEXT_HEIGHTS,
  TEXT_SIZES,
} from '../../looks/body-design.ts';
import { choiceOf } from '../../looks/choice.ts';
import { imageToAvatar } from '../../looks/photo.ts';
import { NAME_COLORS } from '../../looks/robot-choices.ts';
import { ChoiceKeys, ColorDots, FlatKeys } from '../ChoiceKeys.tsx';
import { FontKeys } from '../FontKeys.tsx';
import { LookField } from '../LookField.tsx';
import { LookSlider } from '../LookSlider.tsx';
import type { LookDraft } from '../look-draft.ts';
import { colorOption, optionOf } from '../option.ts';
import { PictureButton } from '../PictureButton.tsx';
import { addSticker, changeSticker, type Held } from './place-stickers.ts';

/** What every tool works on. */
export interface ToolProps {
  draft: LookDraft;
  design: BodyDesign;
  held: Held;
  onHold: (held: Held) => void;
}

const TURN = [-180, 180, 5] as const;
const PLACE = [0, 1, 0.01] as const;

const SIZE = makeText('اندازه', 'Size');
const ROTATE = makeText('چرخش', 'Rotate');
const UP_DOWN = makeText('بالا/پایین', 'Up/down');

const PATTERN_COLORS = [
  { field: 'color1', name: makeText('رنگ ۱', 'Colour 1') },
  { field: 'color2', name: makeText('رنگ ۲', 'Colour 2') },
] as const;

export function PatternTool({ draft, design }: ToolProps) {
  const { lang } = useI18n();
  return (
    <>
      <ChoiceKeys
        options={BODY_PATTERNS.map(optionOf)}
        chosen={design.pattern}
        onChoose={(id) => draft.changeDesign({ pattern: choiceOf(BODY_PATTERNS, id).id })}
      />
      {PATTERN_COLORS.map(({ field, name }) => {
        const choose = (color: string) => draft.changeDesign({ [field]: color });
        return (
          <div key={field}>
            <h4>{name[lang]}</h4>
            <ColorDots
              options={BODY_COLOR_SWATCHES.map(colorOption)}
              chosen={design[field]}
              onChoose={choose}
              custom={{ label: name[lang], value: design[field], onChange: choose }}
            />
          </div>
        );
      })}
    </>
  );
}

const IMAGE_TEXTS = {
  choose: makeText('انتخاب عکس یا لوگو', 'Choose photo or logo'),
  remove: makeText('حذف عکس', 'Remove'),
  note: makeText('عکس فقط روی همین دستگاه می‌ماند.', 'The image stays on this device only.'),
  fault: makeText('این عکس قابل استفاده نیست.', 'This image cannot be used.'),
};

const IMAGE_FITS = [
  { id: 'contain', fa: 'کامل دیده شود', en: 'Contain' },
  { id: 'cover', fa: 'پر کند', en: 'Cover' },
] as const;

const IMAGE_SLIDERS = [
  { field: 'imageX', name: makeText('افقی', 'Left/right'), range: PLACE, isSideways: true },
  { field: 'imageY', name: makeText('عمودی', 'Up/down'), range: PLACE },
  { field: 'imageScale', name: SIZE, range: [...IMAGE_SCALES, 0.02] },
  { field: 'imageRot', name: ROTATE, range: TURN, isSideways: true },
] as const;

export function ImageTool({ draft, design, onHold }: ToolProps) {
  const { lang } = useI18n();
  const [failed, setFailed] = useState(false);
  const choose = async (file: File) => {
    try {
      await draft.take(imageToAvatar(file, 'fit'), (image) => draft.changeDesign({ image }));
      onHold('image');
      setFailed(false);
    } catch {
      setFailed(true);
    }
  };
  const remove = () => {
    draft.changeDesign({ image: undefined });
    onHold(undefined);
  };
  return (
    <>
      <div className="look-row">
        <PictureButton onChoose={choose}>{IMAGE_TEXTS.choose[lang]}</PictureButton>
        {design.image && (
          <button type="button" onClick={remove} className="look-key look-flat">
            {IMAGE_TEXTS.remove[lang]}
          </button>
        )}
      </div>
      {failed && (
        <p role="alert" className="mt-2 font-semibold text-red-700">
          {IMAGE_TEXTS.fault[lang]}
        </p>
      )}
      <p className="look-note">{IMAGE_TEXTS.note[lang]}</p>
      {design.image && (
        <>
          <FlatKeys
            options={IMAGE_FITS.map((fit) => ({ value: fit.id, name: fit }))}
            chosen={design.imageFit}
            onChoose={(id) => draft.changeDesign({ imageFit: choiceOf(IMAGE_FITS, id).id })}
          />
          {IMAGE_SLIDERS.map(({ field, name, ...slider }) => (
            <LookSlider
              {...slider}
              key={field}
              label={name[lang]}
              value={design[field]}
              onChange={(value) => draft.changeDesign({ [field]: value })}
            />
          ))}
        </>
      )}
    </>
  );
}

const STICKER_NOTE = makeText(
  'تا 5 استیکر — بزن تا اضافه بشه، بعد روی مربع بکشش.',
  'Up to 5 stickers — tap to add, then drag on the square.',
);
const REMOVE_STICKER = makeText('حذف این استیکر', 'Remove sticker');

export function StickerTool({ draft, design, held, onHold }: ToolProps) {
  const { lang } = useI18n();
  const { stickers } = design;
  const index = typeof held === 'number' ? held : -1;
  const sticker = stickers[index];
  return (
    <>
      <p>
        {STICKER_NOTE[lang]} <bdi dir="ltr">{`(${stickers.length}/${MOST_STICKERS})`}</bdi>
      </p>
      <div className="look-keys look-stickers">
        {BODY_STICKERS.map(({ id, kind, shows, ...look }) => (
          <button
            key={id}
            type="button"
            title={look[lang]}
            aria-label={look[lang]}
            disabled={stickers.length >= MOST_STICKERS}
            onClick={() => {
              draft.changeDesign(addSticker(design, id));
              onHold(stickers.length);
            }}
            className="look-key"
          >
            <i
              aria-hidden="true"
              style={'color' in look ? { color: look.color } : undefined}
              className={kind === 'glyph' ? 'look-glyph' : undefined}
            >
              {shows}
            </i>
          </button>
        ))}
      </div>
      {sticker && (
        <>
          <LookSlider
            label={SIZE[lang]}
            range={[...STICKER_SIZES, 0.01]}
            value={sticker.size}
            onChange={(size) => draft.changeDesign(changeSticker(design, index, { size }))}
          />
          <LookSlider
            label={ROTATE[lang]}
            range={TURN}
            isSideways
            value={sticker.rot}
            onChange={(rot) => draft.changeDesign(changeSticker(design, index, { rot }))}
          />
          <button
            type="button"
            onClick={() => {
              draft.changeDesign({ stickers: stickers.toSpliced(index, 1) });
              onHold(undefined);
            }}
            className="look-key look-flat"
          >
            <i aria-hidden="true">🗑</i>
            {REMOVE_STICKER[lang]}
          </button>
        </>
      )}
    </>
  );
}

const TEXT = makeText('متن', 'Text');
const TEXT_EXAMPLE = makeText('مثلاً: تیم عقاب یا ۱۰', 'e.g. Team Eagle or 10');

export function TextTool({ draft, design }: ToolProps) {
  const { lang } = useI18n();
  return (
    <>
      <LookField
        label={TEXT[lang]}
        value={design.text}
        placeholder={TEXT_EXAMPLE[lang]}
        length={BODY_TEXT_LENGTH}
        isShort
        onChange={(text) => draft.changeDesign({ text })}
      />
      <div className="my-3">
        <FontKeys
          text={design.text}
          chosen={design.textFont}
          onChoose={(textFont) => draft.changeDesign({ textFont })}
        />
      </div>
      <ColorDots
        options={NAME_COLORS.map(colorOption)}
        chosen={design.textColor}
        onChoose={(textColor) => draft.changeDesign({ textColor })}
      />
      <LookSlider
        label={SIZE[lang]}
        range={[...TEXT_SIZES, 0.01]}
        value={design.textSize}
        onChange={(textSize) => draft.changeDesign({ textSize })}
      />
      <LookSlider
        label={UP_DOWN[lang]}
        range={[...TEXT_HEIGHTS, 0.01]}
        value={design.textY}
        onChange={(textY) => draft.changeDesign({ textY })}
      />
    </>
  );
}
