/*
 * Shows the home hub with its page, language and progress supplied from outside. A change of page
 * comes back through onView and is passed in again, so moving between pages works; the other
 * requests only leave their name and argument in the output at the bottom.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import { HomeHub } from '../../../src/hub/HomeHub.tsx';
import type { HubView } from '../../../src/hub/hub-view.ts';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';

/** The hub; `&view=learn` shows one of its pages. */
export default function HubStage() {
  return (
    <I18nProvider>
      <Hub />
    </I18nProvider>
  );
}

/**
 * Without `&completed=` the hub gets Number(null), which is 0, for both the completed levels and
 * the pieces.
 */
const query = new URLSearchParams(location.search);

function Hub() {
  const { lang, setLang } = useI18n();
  // The text is taken as it is, so `&view=` has to name a HubView.
  const [view, setView] = useState((query.get('view') ?? 'choice') as HubView);
  const [last, setLast] = useState('');
  // Builds a handler for one kind of request. Each call replaces the last text: note('level')
  // called with 'a' shows `level a`.
  const note = (call: string) => (argument?: string) => setLast(`${call} ${argument ?? ''}`);
  return (
    <>
      <HomeHub
        view={view}
        onView={setView}
        name={query.get('name') ?? ''}
        accountLabel={lang === 'fa' ? 'ورود' : 'Sign in'}
        completed={Number(query.get('completed'))}
        pieces={Number(query.get('completed'))}
        leaderboard={<p>Leaderboard</p>}
        onToggleLang={() => setLang(lang === 'fa' ? 'en' : 'fa')}
        onLevel={note('level')}
        onStory={note('story')}
        onContinue={note('continue')}
        onRestart={note('restart')}
        onCustomize={note('customize')}
        onMap={note('map')}
        onMapPicker={note('mapPicker')}
        onPractice={note('practice')}
        onAccount={note('account')}
        onHelp={note('help')}
        onAbout={note('about')}
        onReset={note('reset')}
        onStats={note('stats')}
      />
      <output className="fixed bottom-0 start-0">{last}</output>
    </>
  );
}
