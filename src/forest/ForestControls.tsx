import { HoldButton } from '../gamekit/HoldButton.tsx';
import type { HeldFlags } from '../gamekit/held-flags.ts';
import type { Lang } from '../kit/text.ts';
import { ButtonSign } from './ButtonSign.tsx';
import { projectileFor } from './chapters.ts';
import { ThingIcon } from './Drawing.tsx';
import type { Holder } from './forest-keys.ts';
import type { ForestLevel } from './levels/level.ts';
import { TEXTS } from './texts.ts';

interface ForestControlsProps {
  lang: Lang;
  level: ForestLevel;
  input: HeldFlags<Holder>;
  ammo: number;
}

/** The buttons for two thumbs. Left stays left in both languages. */
export const ForestControls = ({ lang, level, input, ammo }: ForestControlsProps) => (
  <>
    <div dir="ltr" className="forest-hands way">
      <HoldButton flags={input} flag="padLeft" label={TEXTS.left[lang]} slides>
        <ButtonSign name="left" />
      </HoldButton>
      <HoldButton flags={input} flag="padRight" label={TEXTS.right[lang]} slides>
        <ButtonSign name="right" />
      </HoldButton>
    </div>
    <div dir="ltr" className="forest-hands acts">
      {ammo > 0 && (
        <HoldButton flags={input} flag="padFire" label={TEXTS.fire[lang]} className="small">
          <ThingIcon thing={projectileFor(level.chapter, level.index)} />
        </HoldButton>
      )}
      <HoldButton flags={input} flag="padJump" label={TEXTS.jump[lang]} className="large">
        <ButtonSign name="jump" />
      </HoldButton>
    </div>
  </>
);
