/*
 * Turns every entry of CELEBRATIONS into a button with its emoji and English name; a press passes
 * the entry's id to celebrate.
 */
import 'vazirmatn/Vazirmatn-font-face.css';
import { celebrate } from '../../../src/celebration/celebration.ts';
import { CELEBRATIONS } from '../../../src/looks/robot-choices.ts';

/** A button for each celebration. */
export default function CelebrationStage() {
  return (
    <main className="flex flex-wrap gap-4 p-8">
      {CELEBRATIONS.map(({ id, emoji, en }) => (
        <button key={id} type="button" className="btn-quiet" onClick={() => celebrate(id)}>
          {emoji} {en}
        </button>
      ))}
    </main>
  );
}
