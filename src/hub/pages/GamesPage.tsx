import { useI18n } from '../../kit/i18n.tsx';
import { GameCards } from '../GameCards.tsx';
import type { HubPageProps } from '../hub-props.ts';
import { Banner } from './Banner.tsx';

const ABOUT = {
  fa: 'هر کدوم یه بازی جداست. بازی‌های تیمی رو کنار هم روی یک صفحه یا آنلاین با دوستات بازی کن و ایکسپی بگیر.',
  en: 'Each one is its own game. Play the team games on one screen or online with friends and earn XP.',
};

export function GamesPage(hub: HubPageProps) {
  const { lang } = useI18n();
  return (
    <>
      <Banner icon="story" text={ABOUT[lang]} />
      <GameCards {...hub} withSequels />
    </>
  );
}
