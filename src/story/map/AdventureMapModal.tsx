import { type CSSProperties, useEffect, useRef, useState } from 'react';
import type { StoryAct, StoryScene, StorySection } from '../../content/story/story.ts';
import { DialogBackdrop } from '../../kit/Dialog.tsx';
import { DIALOG_PROPS, useDialog } from '../../kit/dialog-keys.ts';
import { formatCount, toPersianDigits } from '../../kit/digits.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { directionOf } from '../../kit/text.ts';
import { type StoryBook, storyBooks } from '../books.ts';
import './adventure-map.css';
import { useTabInSight } from './use-tab-in-sight.ts';

const TEXTS = {
  title: { fa: 'نقشه‌ی ماجرا', en: 'Adventure Map' },
  overall: (done: number, total: number) => ({
    fa: `${toPersianDigits(done)} از ${toPersianDigits(total)} مرحله در کلِ سفر`,
    en: `${done} of ${total} levels overall`,
  }),
  close: { fa: 'بستن', en: 'Close' },
  book: { fa: 'بخش', en: 'Book' },
  bookOf: (number: number, total: number) => ({
    fa: `بخش ${toPersianDigits(number)} از ${toPersianDigits(total)}`,
    en: `Book ${number} of ${total}`,
  }),
  level: { fa: 'مرحله', en: 'Level' },
  here: { fa: 'این‌جا', en: 'HERE' },
  previous: { fa: 'بخش قبلی', en: 'Previous' },
  next: { fa: 'بخش بعدی', en: 'Next' },
  done: { fa: 'تمام‌شده', en: 'Done' },
  current: { fa: 'این‌جایی', en: 'Current' },
  ahead: { fa: 'در انتظار', en: 'Ahead' },
};

interface Props {
  scenes: readonly StoryScene[];
  acts: readonly StoryAct[];
  sections?: readonly StorySection[];
  completed: ReadonlySet<string>;
  currentSceneId: string;
  onJump: (sceneId: string) => void;
  onClose: () => void;
}

const countDone = ({ entries }: StoryBook, completed: ReadonlySet<string>): number =>
  entries.filter(({ scene }) => completed.has(scene.id)).length;

/** All books of the story with their levels; the child may go to any of them. */
export function AdventureMapModal(props: Props) {
  const { scenes, completed, currentSceneId, onJump, onClose } = props;
  const { lang } = useI18n();
  const books = storyBooks(scenes, props.acts, props.sections);
  const [place, setPlace] = useState(() =>
    Math.max(
      0,
      books.findIndex(({ entries }) => entries.some(({ scene }) => scene.id === currentSceneId)),
    ),
  );
  const panel = useDialog<HTMLElement>(onClose);
  const tabs = useTabInSight(place);
  const current = useRef<HTMLButtonElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each book opens on the child's level
  useEffect(() => {
    current.current?.scrollIntoView({ block: 'center' });
  }, [place]);

  const book = books[place];
  if (!book) return null;
  const done = countDone(book, completed);
  const percent = Math.round((done / Math.max(1, book.entries.length)) * 100);
  const isDone = ({ id }: StoryScene) => completed.has(id);

  return (
    <div
      dir={directionOf(lang)}
      className="books-veil"
      style={
        {
          '--theme': book.themeColor,
          '--accent': book.accentColor,
          '--done': `${percent}%`,
        } as CSSProperties
      }
    >
      <DialogBackdrop onClose={onClose} className="bg-transparent" />
      <section {...DIALOG_PROPS} ref={panel} aria-label={TEXTS.title[lang]} className="books">
        <span aria-hidden="true" className="large-sign">
          {book.emoji}
        </span>
        <header>
          <span aria-hidden="true">🗺️</span>
          <h2>{TEXTS.title[lang]}</h2>
          <p>{TEXTS.overall(scenes.filter(isDone).length, scenes.length)[lang]}</p>
          <button type="button" aria-label={TEXTS.close[lang]} onClick={onClose}>
            ✕
          </button>
        </header>
        <div ref={tabs} role="tablist" className="tabs">
          {books.map((tab, index) => (
            <button
              key={tab.key}
              type="button"
              role="tab"
              aria-selected={index === place}
              title={tab.title[lang]}
              onClick={() => setPlace(index)}
            >
              {tab.emoji} {TEXTS.book[lang]} {formatCount(index + 1, lang)}
              {countDone(tab, completed) === tab.entries.length && ' 🏆'}
            </button>
          ))}
        </div>
        <section key={book.key} className="book">
          <span aria-hidden="true" className="sign">
            {book.emoji}
          </span>
          <p className="caption">{TEXTS.bookOf(place + 1, books.length)[lang]}</p>
          <h3>{book.title[lang]}</h3>
          <p className="subtitle">{book.subtitle[lang]}</p>
          <strong>{percent}٪</strong>
          <b>
            {formatCount(done, lang)} / {formatCount(book.entries.length, lang)}
          </b>
          <span className="bar-line" />
        </section>
        <div key={`${book.key}-levels`} className="levels">
          {book.entries.map(({ scene, level }) => {
            const isHere = scene.id === currentSceneId;
            return (
              <button
                key={scene.id}
                ref={isHere ? current : undefined}
                type="button"
                title={`${TEXTS.level[lang]} ${formatCount(level, lang)} — ${scene.title[lang]}`}
                aria-current={isHere || undefined}
                onClick={() => onJump(scene.id)}
                className={`stone ${isHere ? 'here' : isDone(scene) ? 'done' : ''}`}
              >
                {formatCount(level, lang)}
                {scene.kind === 'cinematic' && <small aria-hidden="true">🎬</small>}
                {isHere && <em>{TEXTS.here[lang]}</em>}
              </button>
            );
          })}
        </div>
        <footer>
          <button
            type="button"
            disabled={place === 0}
            onClick={() => setPlace(place - 1)}
            className="turn"
          >
            <span aria-hidden="true">←</span> {TEXTS.previous[lang]}
          </button>
          <p className="legend">
            <span className="is-done">{TEXTS.done[lang]}</span>
            <span className="is-current">{TEXTS.current[lang]}</span>
            <span>{TEXTS.ahead[lang]}</span>
          </p>
          <button
            type="button"
            disabled={place === books.length - 1}
            onClick={() => setPlace(place + 1)}
            className="turn"
          >
            {TEXTS.next[lang]} <span aria-hidden="true">→</span>
          </button>
        </footer>
      </section>
    </div>
  );
}
