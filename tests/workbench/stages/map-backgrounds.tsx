/*
 * Draws a fixed sheet from the tables of looks: each map background twice, by day and by night,
 * then a swatch for each floor texture and animated skin. It keeps no state, so an entry added to
 * a table shows up without a change here.
 */
import { MAP_BACKGROUNDS } from '../../../src/looks/map-backgrounds.ts';
import { FLOOR_TEXTURES } from '../../../src/looks/map-choices.ts';
import { ANIMATED_SKINS } from '../../../src/looks/robot-choices.ts';

/** What may stand behind the grid, by day and by night, and the customizer's swatches. */
export default function MapBackgroundsStage() {
  // Swatches from two lists share one parent, so their keys join emoji and id in case an id occurs
  // in both.
  return (
    <div className="grid grid-cols-4 gap-3 bg-white p-4 text-xs" dir="ltr">
      {MAP_BACKGROUNDS.flatMap(({ id, day, night }) =>
        Object.entries({ day, night }).map(([time, background]) => (
          <figure key={`${id} ${time}`}>
            <div className="h-44 rounded-lg" style={{ background }} />
            <figcaption>{`${id}, ${time}`}</figcaption>
          </figure>
        )),
      )}
      {[...FLOOR_TEXTURES, ...ANIMATED_SKINS].map(({ id, emoji, css }) => (
        <figure key={emoji + id}>
          <div className="size-16 rounded-lg" style={{ background: css }} />
          <figcaption>{id}</figcaption>
        </figure>
      ))}
    </div>
  );
}
