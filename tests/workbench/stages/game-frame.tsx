/*
 * Lays out the shared frame of the games with fixed sample content and no rules behind it. The
 * query picks one state: the fight shows a tip, a line from the foe and the code console, while
 * intro, won and lost each add a card. The header with hearts and gear is there in every state.
 * The numbers never change, and the only state is whether the console is being typed in.
 */
import { useState } from 'react';
import { CodeConsole } from '../../../src/gamekit/CodeConsole.tsx';
import { BexiLine, GameCard, GameSays } from '../../../src/gamekit/GameCard.tsx';
import { FoeBar, GameHud, Gear, Hearts } from '../../../src/gamekit/GameHud.tsx';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';
import { directionOf } from '../../../src/kit/text.ts';

/**
 * Settled once on load. The foe's bar is hidden for intro alone, so a value outside the four still
 * gives the header with that bar, over an empty middle.
 */
const at = new URLSearchParams(location.search).get('at') ?? 'fight';

/** The frame of the games without a game: `&at=` intro, fight, won or lost. */
function Stage() {
  const { lang } = useI18n();
  // Closes a loop around the console: onFocusChange sets it and it goes back in as `waits`. The
  // answer to a command does not depend on it: text that begins with print comes back as ok, so
  // `print("jump")` does and `bullet = 40` does not.
  const [isTyping, setTyping] = useState(false);
  // The card needs a label and a handler, but there is no map to return to here, so pressing it
  // does nothing.
  const back = { label: 'بازگشت به نقشه', onPress: () => {} };
  // The direction follows the current language, while the sample texts are literals and stay the
  // same when it changes.
  return (
    <main dir={directionOf(lang)} className="game bg-[#1b8f9c] text-ink">
      <GameHud
        where="باسِ شهرِ زیرِ آب"
        title="اختاپوسِ فراموشکار"
        foe={
          at !== 'intro' && <FoeBar name="اختاپوسِ فراموشکار" left={14} of={20} badge="مرحله‌ی ۲" />
        }
        onExit={() => {}}
      >
        <Hearts left={4} of={5} label="جانِ تو" />
        <Gear sign="🔸" count={26} label="تیر" />
        <Gear sign="🛡" count={0} label="سپر" isMissing />
      </GameHud>
      <div className="game-middle">
        {at === 'fight' && (
          <>
            <p className="game-tip">
              💡 برای جاخالی دادن از تیرها بنویس: <code>print("jump")</code>
            </p>
            <GameSays by="اختاپوسِ فراموشکار">حباب، حباب، حباب! چند تا شد؟</GameSays>
            <CodeConsole
              chips={[
                {
                  command: 'print("gun")',
                  sign: '🔫',
                  label: 'gun',
                  color: '#fb7185',
                  isHad: true,
                },
                { command: 'bullet = 40', sign: '🔸', label: 'bullet=40', color: '#fbbf24' },
                { command: 'print("shield")', sign: '🛡', label: 'shield', color: '#60a5fa' },
                { command: 'print("jump")', sign: '⤒', label: 'jump' },
              ]}
              placeholder={'print("gun")'}
              examples={['print("gun") · bullet = 40', 'print("shield") · print("jump")']}
              onCommand={(text) => ({ text: `🔫 ${text}`, ok: text.startsWith('print') })}
              waits={isTyping}
              onFocusChange={setTyping}
            />
            <p className="game-keyline">حرکت: ◄► یا A/D · پرش برای جاخالی: Space · شلیک: F</p>
          </>
        )}
      </div>
      {at === 'intro' && (
        <GameCard
          kind="intro"
          where="باسِ شهرِ زیرِ آب"
          title="اختاپوسِ فراموشکار"
          says="اختاپوس: «چراغ؟ کدوم چراغ؟ تو کی بودی؟»"
          way={{ label: 'شروعِ نبرد ▶', onPress: () => {} }}
        >
          <p className="text">اختاپوس چراغ‌های شهر رو برد که برق بندازه، ولی گمشون کرد.</p>
          <BexiLine>بکسی: «تفنگم کجاست؟ آها — باید با کد صداش بزنم!»</BexiLine>
          <p className="crib">
            کنسولِ کد: <code>print("gun")</code> → تفنگ · <code>bullet = 40</code> → تیر
          </p>
        </GameCard>
      )}
      {at === 'won' && (
        <GameCard
          kind="won"
          title="🎉 شهرِ زیرِ آب روشن شد!"
          says="«ببخشید. این رو گفته بودم؟ پس دوباره ببخشید.»"
          way={back}
        >
          <p className="text">شهر دوباره روشنه. بعدی: بیابانِ آهن‌قراضه.</p>
        </GameCard>
      )}
      {at === 'lost' && (
        <GameCard
          kind="lost"
          title="دوباره امتحان کن!"
          way={{ label: 'ادامه از مرحله‌ی ۲', onPress: () => {} }}
          other={{ label: 'نقشه', onPress: () => {} }}
        >
          <p className="text">جان‌هات تموم شد. فقط همین مرحله از اول شروع می‌شه.</p>
        </GameCard>
      )}
    </main>
  );
}

/**
 * Stage reads the language through a hook, so it has to be a component below the provider.
 */
export default () => (
  <I18nProvider>
    <Stage />
  </I18nProvider>
);
