import { HoldButton } from '../gamekit/HoldButton.tsx';
import type { HeldFlags } from '../gamekit/held-flags.ts';
import type { Lang } from '../kit/text.ts';
import { ThingIcon } from './Drawing.tsx';
import type { Holder } from './inputs.ts';
import type { ForestLevel } from './levels/level.ts';
import { Sign } from './Sign.tsx';
import { TEXTS } from './texts.ts';
import { projectileFor } from './theme.ts';

interface ForestHandsProps {
  lang: Lang;
  level: ForestLevel;
  input: HeldFlags<Holder>;
  ammo: number;
}

/** The buttons for two thumbs. Left stays left in both languages. */
export const ForestHands = ({ lang, level, input, ammo }: ForestHandsProps) => (
  <>
    <div dir="ltr" className="forest-hands way">
      <HoldButton flags={input} flag="padLeft" label={TEXTS.left[lang]} slides>
        <Sign name="left" />
      </HoldButton>
      <HoldButton flags={input} flag="padRight" label={TEXTS.right[lang]} slides>
        <Sign name="right" />
      </HoldButton>
    </div>
    <div dir="ltr" className="forest-hands acts">
      {ammo > 0 && (
        <HoldButton flags={input} flag="padFire" label={TEXTS.fire[lang]} className="small">
          <ThingIcon thing={projectileFor(level.chapter, level.index)} />
        </HoldButton>
      )}
      <HoldButton flags={input} flag="padJump" label={TEXTS.jump[lang]} className="large">
        <Sign name="jump" />
      </HoldButton>
    </div>
  </>
);
