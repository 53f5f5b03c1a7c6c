import {
  Bloom,
  EffectComposer,
  N8AO,
  SMAA,
  ToneMapping,
  Vignette,
} from '@react-three/postprocessing';
import { ToneMappingMode } from 'postprocessing';

/** What only a graphics card can afford: shade in corners, soft glows, and darker edges. */
export const HighEffects = () => (
  <EffectComposer multisampling={0}>
    <N8AO aoRadius={1.2} intensity={2.2} distanceFalloff={0.6} quality="medium" halfRes />
    <Bloom mipmapBlur luminanceThreshold={0.95} luminanceSmoothing={0.2} intensity={0.45} />
    <ToneMapping mode={ToneMappingMode.NEUTRAL} />
    <SMAA />
    <Vignette offset={0.28} darkness={0.35} />
  </EffectComposer>
);
