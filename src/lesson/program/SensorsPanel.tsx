import { type ReactNode, useRef, useState } from 'react';
import { DISTANCE_CAP, type SensorSnapshot, sensorSnapshot } from '../../engine/sensors.ts';
import type { GridWorld } from '../../engine/world.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { Lang } from '../../kit/text.ts';
import { useInSight } from '../../kit/use-in-sight.ts';
import { useWorldReading } from './use-world-reading.ts';

/** The colours the sensor names; any other paint shows the swatch of "none" and its own id. */
const SENSOR_COLORS = new Map([
  ['red', { hex: '#ef4444', fa: 'قرمز' }],
  ['green', { hex: '#22c55e', fa: 'سبز' }],
  ['blue', { hex: '#3b82f6', fa: 'آبی' }],
  ['yellow', { hex: '#eab308', fa: 'زرد' }],
  ['orange', { hex: '#f97316', fa: 'نارنجی' }],
  ['purple', { hex: '#a855f7', fa: 'بنفش' }],
  ['white', { hex: '#f8fafc', fa: 'سفید' }],
  ['black', { hex: '#0f172a', fa: 'سیاه' }],
  ['none', { hex: '#475569', fa: 'هیچی' }],
]);

const TEXTS = {
  title: { fa: 'سنسورها', en: 'Sensors' },
  fromLeft: { fa: 'از چپ', en: 'from left' },
  fromBottom: { fa: 'از پایین', en: 'from bottom' },
};

/** A folding readout of the robot's sensors, live while it is open. */
export function SensorsPanel({ world }: { world: GridWorld | null | undefined }) {
  const { lang } = useI18n();
  const [open, setOpen] = useState(false);
  const sensors = useWorldReading(world, open, sensorSnapshot);
  const panel = useRef<HTMLElement>(null);
  useInSight(panel, open);

  return (
    // In small windows it opens behind toolbox and Run, which stick to the lower edge.
    <section
      ref={panel}
      className="flex min-h-0 scroll-mb-36 flex-col bg-slate-900 text-slate-100 scheme-dark"
    >
      <button
        type="button"
        aria-expanded={open}
        onClick={() => setOpen(!open)}
        className="flex min-h-12 w-full shrink-0 items-center gap-2 px-3 font-semibold hover:bg-slate-800"
      >
        <span aria-hidden>🔬</span>
        {TEXTS.title[lang]}
        {!open && sensors && (
          <span dir="ltr" className="font-mono text-sm font-normal text-slate-300">
            ({sensors.positionX}, {sensors.positionY}) · {sensors.colorSensor}
          </span>
        )}
        <span aria-hidden className="ms-auto text-slate-400">
          {open ? '▲' : '▼'}
        </span>
      </button>
      {open && sensors && <SensorTiles sensors={sensors} lang={lang} />}
    </section>
  );
}

function SensorTiles({ sensors, lang }: { sensors: SensorSnapshot; lang: Lang }) {
  const color = SENSOR_COLORS.get(sensors.colorSensor);
  const bumped = sensors.bumperFront === 1;
  const distances = ['distanceFront', 'distanceBack', 'distanceLeft', 'distanceRight'] as const;
  return (
    <div className="grid max-h-56 grid-cols-2 gap-2 overflow-y-auto p-2 lg:max-h-none">
      <SensorTile name="positionX" hint={TEXTS.fromLeft[lang]}>
        {sensors.positionX}
      </SensorTile>
      <SensorTile name="positionY" hint={TEXTS.fromBottom[lang]}>
        {sensors.positionY}
      </SensorTile>
      {distances.map((name) => (
        <SensorTile key={name} name={name} hint="📏">
          {sensors[name]}
          {sensors[name] >= DISTANCE_CAP && (
            <small className="ms-1 text-sm font-normal text-slate-300">max</small>
          )}
        </SensorTile>
      ))}
      <SensorTile
        name="bumperFront"
        alarmed={bumped}
        hint={
          <span
            className={`inline-block size-3 rounded-full ${bumped ? 'bg-red-500 shadow-[0_0_8px] shadow-red-500' : 'bg-slate-500'}`}
          />
        }
      >
        {sensors.bumperFront}
      </SensorTile>
      <SensorTile
        name="colorSensor"
        hint={
          <span
            className="inline-block size-4 rounded border border-slate-500"
            style={{ background: color?.hex ?? '#475569' }}
          />
        }
      >
        "{sensors.colorSensor}"
        {lang === 'fa' && (
          <bdi className="ml-2 text-base font-normal">({color?.fa ?? sensors.colorSensor})</bdi>
        )}
      </SensorTile>
    </div>
  );
}

interface TileProps {
  name: string;
  hint: ReactNode;
  alarmed?: boolean;
  children: ReactNode;
}

function SensorTile({ name, hint, alarmed = false, children }: TileProps) {
  return (
    <div className={`rounded-lg px-3 py-2 ${alarmed ? 'bg-red-950' : 'bg-slate-800'}`}>
      <div className="flex items-center justify-between gap-2 text-sm text-slate-300">
        <code>{name}</code>
        <span>{hint}</span>
      </div>
      <div dir="ltr" className="text-xl font-extrabold tabular-nums text-match-parent">
        {children}
      </div>
    </div>
  );
}
