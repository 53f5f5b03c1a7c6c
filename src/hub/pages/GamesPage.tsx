import { useI18n } from '../../kit/i18n.tsx';
import { GameCards } from '../GameCards.tsx';
import type { GameId } from '../games.ts';
import type { HubPageProps } from '../hub-props.ts';
import { Banner } from './Banner.tsx';

const ABOUT = { fa: 'هر کدوم یه بازی جداست.', en: 'Each one is its own game.' };
const ABOUT_TEAMS = {
  fa: 'بازی‌های تیمی رو کنار هم روی یک صفحه یا آنلاین با دوستات بازی کن و ایکسپی بگیر.',
  en: 'Play the team games on one screen or online with friends and earn XP.',
};
const TEAM_GAMES = ['treasure', 'football', 'paint', 'blink'] as const satisfies readonly GameId[];

export function GamesPage(hub: HubPageProps) {
  const { lang } = useI18n();
  const hasTeams = TEAM_GAMES.some(hub.isOpen);
  const about = hasTeams ? `${ABOUT[lang]} ${ABOUT_TEAMS[lang]}` : ABOUT[lang];
  return (
    <>
      <Banner icon="story" text={about} />
      <GameCards {...hub} withSequels />
    </>
  );
}
