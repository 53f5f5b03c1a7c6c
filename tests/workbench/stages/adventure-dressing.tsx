/*
 * Puts an empty chessboard with one robot into a 3D canvas and lays panels over it that change how
 * the scene is dressed. One settings object drives environment, weather, camera and trail; the
 * settings panel hands back a new one, which is both shown and saved. The outer component supplies
 * the language context that the inner one reads, so the two can't be merged. The picture-quality
 * import runs for its side effect and may reload the page.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import '../picture-quality.ts';
import { OrbitControls } from '@react-three/drei';
import { useState } from 'react';
import { InventoryBoard } from '../../../src/adventure3d/backpack/InventoryBoard.tsx';
import { BONUS_LEVELS } from '../../../src/adventure3d/levels/all-levels.ts';
import { initialRobotAnim } from '../../../src/adventure3d/puzzle/robot-anim.ts';
import { CameraRig } from '../../../src/adventure3d/puzzle/scene/CameraRig.tsx';
import { SparkleTrail } from '../../../src/adventure3d/puzzle/scene/SparkleTrail.tsx';
import { Surroundings } from '../../../src/adventure3d/puzzle/scene/Surroundings.tsx';
import { BonusLevelsPanel } from '../../../src/adventure3d/road/BonusLevelsPanel.tsx';
import { SceneEnvironment } from '../../../src/adventure3d/scene-dressing/SceneEnvironment.tsx';
import { SceneSettingsPanel } from '../../../src/adventure3d/scene-dressing/SceneSettingsPanel.tsx';
import {
  loadSceneSettings,
  saveSceneSettings,
} from '../../../src/adventure3d/scene-dressing/scene-settings.ts';
import { GameCanvas } from '../../../src/gamekit/GameCanvas.tsx';
import { Dialog } from '../../../src/kit/Dialog.tsx';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';
import { Chessboard } from '../../../src/models3d/chess/Chessboard.tsx';
import { RobotModel } from '../../../src/models3d/robot/RobotModel.tsx';
import { SceneCamera } from '../../../src/models3d/SceneResolution.tsx';
import { loadCollected } from '../../../src/progress/won-chess-pieces.ts';

const SIZE = { width: 6, height: 4 };
/**
 * Half of SIZE less one cell, (6 - 1) / 2 and (4 - 1) / 2, which centres the board on the origin.
 * Column 0, row 1 becomes -2.5 and -0.5, where the robot model stands below.
 */
const HALF = { x: 2.5, y: 1.5 };
const DONE = new Set(['bonus-2']);

/** An empty board, and all that can be laid round and over it. */
export default function AdventureDressingStage() {
  return (
    <I18nProvider>
      <Board />
    </I18nProvider>
  );
}

/**
 * `anim` sits in state without a setter, so the clock is read for the initial state only and the
 * camera rig and the trail share one object across renders.
 */
function Board() {
  const { lang } = useI18n();
  // The loader is passed, not called, so React uses it for the initial state only and later
  // renders don't load the settings again.
  const [settings, setSettings] = useState(loadSceneSettings);
  // Id of the bonus level pressed last, shown in the output below; empty until then.
  const [played, setPlayed] = useState('');
  const [isBackpackOpen, openBackpack] = useState(false);
  // The robot is on its way for a minute, so that the trail shows.
  const [anim] = useState(() => ({
    ...initialRobotAnim(0, 1, 0),
    ...{ tx: 5, moveStart: performance.now(), moveDur: 60_000 },
  }));
  // 'orbit' is the one camera value handled here; the others go to CameraRig as its mode.
  const { env, weather, camera, trail } = settings;
  return (
    <main className="relative h-dvh overflow-hidden">
      <GameCanvas>
        <SceneCamera position={[6, 6.5, 7.5]} fov={42} />
        {camera === 'orbit' ? (
          <OrbitControls />
        ) : (
          <CameraRig
            mode={camera}
            anim={anim}
            width={6}
            height={6}
            above={0}
            below={0}
            hands={{ width: 0, height: 0 }}
          />
        )}
        <SceneEnvironment env={env} weather={weather} />
        <Surroundings {...SIZE} theme="forest" time={env} />
        <Chessboard {...SIZE} />
        <RobotModel position={[-2.5, 0, -0.5]} />
        {trail && <SparkleTrail anim={anim} half={HALF} />}
      </GameCanvas>
      <div className="absolute start-3 top-3 grid gap-2">
        <button type="button" className="game-pill" onClick={() => openBackpack(true)}>
          Backpack
        </button>
        <BonusLevelsPanel
          fa={lang === 'fa'}
          levels={BONUS_LEVELS}
          done={DONE}
          onPlay={({ id }) => setPlayed(id)}
        />
        <output>{played}</output>
      </div>
      <SceneSettingsPanel
        fa={lang === 'fa'}
        value={settings}
        onChange={(next) => {
          // Both steps are needed: the state changes the scene on show, the save keeps the choice
          // for the next load.
          setSettings(next);
          saveSceneSettings(next);
        }}
      />
      {isBackpackOpen && (
        <Dialog title="Backpack" onClose={() => openBackpack(false)}>
          <InventoryBoard pieces={loadCollected()} />
        </Dialog>
      )}
    </main>
  );
}
