import '../teams/teams.css';
import '../teams/menu.css';
import './board.css';
import './menu.css';
import './editor.css';
import './play.css';
import './win.css';
import './table.css';
import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useChildState } from '../../account/use-child-state.ts';
import { playSfx } from '../../celebration/game-sounds.ts';
import { useAppBack } from '../../kit/app-back.ts';
import { BackButton } from '../../kit/BackButton.tsx';
import { formatCount } from '../../kit/digits.ts';
import { makeText } from '../../kit/text.ts';
import { usePageStart } from '../../kit/use-page-start.ts';
import { LeaveDialog } from '../teams/LeaveDialog.tsx';
import type { TeamScreenProps } from '../teams/team-game.ts';
import { PartyEditor } from './PartyEditor.tsx';
import { PartyMenu } from './PartyMenu.tsx';
import { PartyPlay } from './PartyPlay.tsx';
import { PartyWinCard } from './PartyWinCard.tsx';
import { PartyFlow } from './party-flow.ts';
import { usePartyKeys } from './party-keys.ts';
import { loadSavedMaps } from './saved-maps.ts';
import { modeTexts } from './texts.ts';

const TEXTS = {
  home: makeText('خانه', 'Home'),
  title: makeText('🎉 دورهمی بکسی', '🎉 Bexi Party'),
  tagline: makeText('چند نفر، یک کامپیوتر، نوبتی', 'Several kids, one computer, turn by turn'),
  back: makeText('برگشت', 'Back'),
  editor: makeText('✏️ ویرایشگر نقشه', '✏️ Map editor'),
  editorNote: makeText('کلیک یا بکش: دیوار بگذار / بردار', 'Click or drag: add / remove walls'),
  menu: makeText('منو', 'Menu'),
  map: makeText('✏️ نقشه', '✏️ Map'),
  move: makeText('حرکت', 'Move'),
  askNote: makeText('مهره‌ها برمی‌گردن سر جای اولشون.', 'The robots will go back to their corners.'),
};

type Face = 'menu' | 'editor' | 'play';

/** The maze game of one to four children at one computer. */
export function PartyGame({ lang, onExit }: TeamScreenProps) {
  const race = useMemo(() => new PartyFlow(), []);
  const state = useSyncExternalStore(race.watch, () => race.state);
  const [face, setFace] = useState<Face>('menu');
  const [maps, setMaps] = useChildState(loadSavedMaps);
  const [isAsking, setAsking] = useState(false);
  usePageStart(face);
  useEffect(() => () => race.destroy(), [race]);

  const start = (grid = state.grid) => {
    race.startPartyGame(grid);
    setFace('play');
  };
  const toMenu = () => {
    setAsking(false);
    race.leavePartyGame();
    setFace('menu');
  };
  const leave = () => {
    const hasBegun = state.moves > 0 || state.playerWalls.size > 0;
    if (hasBegun && state.winner === undefined) setAsking(true);
    else toMenu();
  };
  const toEditor = () => {
    race.pause();
    setFace('editor');
  };
  const fromEditor = () => setFace(race.isRunning ? 'play' : 'menu');
  useAppBack(() => {
    if (face === 'menu') return false;
    if (face === 'editor') fromEditor();
    else leave();
    return true;
  });
  usePartyKeys(race, face === 'play');

  return (
    <div className="team-game party" data-phase={face === 'menu' ? 'menu' : 'program'}>
      {face === 'menu' && <img src="illustrations/team-meadow.svg" alt="" className="meadow" />}
      <header className="bar">
        {face === 'menu' && (
          <>
            <BackButton onClick={onExit} label={TEXTS.home[lang]} />
            <h1>{TEXTS.title[lang]}</h1>
            <p>{TEXTS.tagline[lang]}</p>
          </>
        )}
        {face === 'editor' && (
          <>
            <BackButton onClick={fromEditor} label={TEXTS.back[lang]} />
            <h1>{TEXTS.editor[lang]}</h1>
            <span className="moves">{TEXTS.editorNote[lang]}</span>
          </>
        )}
        {face === 'play' && (
          <>
            <BackButton onClick={leave} label={TEXTS.menu[lang]} />
            <h1>
              {modeTexts(state.mode, state.count).icon}{' '}
              {modeTexts(state.mode, state.count).title[lang]}
            </h1>
            <span className="moves">
              {TEXTS.move[lang]} {formatCount(state.moves, lang)}
              {state.count === 1 && ` · ⏱ ${formatCount(state.seconds, lang)}s`}
            </span>
            <button
              type="button"
              onClick={() => {
                playSfx('click');
                toEditor();
              }}
              className="pill ms-auto"
            >
              {TEXTS.map[lang]}
            </button>
          </>
        )}
      </header>
      {face === 'menu' && (
        <PartyMenu {...{ lang, race, state, maps }} onEdit={toEditor} onStart={() => start()} />
      )}
      {face === 'editor' && (
        <PartyEditor
          {...{ lang, race, state, maps }}
          onMaps={setMaps}
          onPlay={() => {
            if (!race.isRunning) start();
            else {
              race.resume();
              setFace('play');
            }
          }}
        />
      )}
      {face === 'play' && <PartyPlay {...{ lang, race, state }} />}
      {face === 'play' && state.winner !== undefined && (
        <PartyWinCard
          {...{ lang, state }}
          winner={state.winner}
          onAgain={() => start(state.startGrid)}
          onNewMaze={() => {
            race.newMaze();
            start(race.state.grid);
          }}
          onMenu={toMenu}
          onHome={onExit}
        />
      )}
      {isAsking && (
        <LeaveDialog
          lang={lang}
          note={TEXTS.askNote[lang]}
          onStay={() => setAsking(false)}
          onLeave={toMenu}
        />
      )}
    </div>
  );
}
