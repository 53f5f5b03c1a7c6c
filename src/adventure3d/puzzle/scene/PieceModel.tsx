import type { AdventureTheme } from '../../../models3d/adventure-theme.ts';
import { ChessPiece } from '../../../models3d/chess/ChessPiece.tsx';
import { ThemeCollectible } from '../../../models3d/pickups/Pickups.tsx';
import { CrumpledPaper } from '../../../models3d/props/Props.tsx';
import type { LevelPiece } from '../../levels/level.ts';

interface PieceModelProps {
  piece: LevelPiece;
  theme?: AdventureTheme;
  scale?: number;
  /** It hovers, to be seen. */
  glow?: boolean;
}

/** What the robot takes: a chess piece, or what there is to collect in the level's world. */
export function PieceModel({ piece: { type, tone }, theme, scale, glow }: PieceModelProps) {
  if (theme === 'trash') return <CrumpledPaper scale={scale} />;
  if (theme) return <ThemeCollectible theme={theme} scale={scale} />;
  return (
    <group rotation-y={tone === 'dark' ? Math.PI : 0}>
      <ChessPiece type={type} tone={tone} scale={scale} glow={glow} />
    </group>
  );
}
