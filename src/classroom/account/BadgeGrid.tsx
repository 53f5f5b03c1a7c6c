import { formatFaNumber } from '../../kit/digits.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { loadBadgeIds } from '../../progress/badge-store.ts';
import { BADGES } from '../../progress/badges.ts';

const countText = (earned: number) => ({
  fa: `🏅 ${formatFaNumber(earned)} از ${formatFaNumber(BADGES.length)} بج`,
  en: `🏅 ${earned} of ${BADGES.length} badges`,
});

/** An album of all badges; those still to be earned keep their place. */
export function BadgeGrid({ serverBadges }: { serverBadges: readonly { id: string }[] }) {
  const { lang } = useI18n();
  const earned = new Set([...loadBadgeIds(), ...serverBadges.map(({ id }) => id)]);
  const count = BADGES.filter(({ id }) => earned.has(id)).length;
  return (
    <>
      <p className="px-1 py-2 text-xl font-extrabold">{countText(count)[lang]}</p>
      <ul className="grid grid-cols-3 gap-2 text-center sm:grid-cols-4">
        {BADGES.map((badge) => {
          const isEarned = earned.has(badge.id);
          const description = lang === 'fa' ? badge.descFa : badge.descEn;
          return (
            <li
              key={badge.id}
              title={description}
              className={`rounded-[20px] px-1.5 pt-2.5 pb-3 leading-snug ${isEarned ? 'bg-white shadow-card' : 'border-2 border-dashed border-ink/20 bg-white/45 text-[#615a7c]'}`}
            >
              <span
                aria-hidden
                className={`mx-auto mb-1.5 grid size-15 place-items-center rounded-full ${isEarned ? 'bg-radial-[at_35%_30%] from-[#fff6cf] to-[#ffdf6b] text-3xl' : 'bg-ink/7 text-xl grayscale'}`}
              >
                {isEarned ? badge.emoji : '🔒'}
              </span>
              <b className={`block ${isEarned ? 'font-extrabold' : 'font-semibold'}`}>
                {badge[lang]}
              </b>
              <span className={isEarned ? 'text-ink-soft' : ''}>{description}</span>
            </li>
          );
        })}
      </ul>
    </>
  );
}
