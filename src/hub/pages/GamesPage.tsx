import { useI18n } from '../../kit/i18n.tsx';
import { GameCards } from '../GameCards.tsx';
import type { HubPageProps } from '../hub-props.ts';
import { Banner } from './Banner.tsx';

export function GamesPage(hub: HubPageProps) {
  const fa = useI18n().lang === 'fa';
  return (
    <>
      <Banner
        icon="story"
        text={
          fa
            ? 'هر کدوم یه بازی جداست. بازی‌های تیمی رو کنار هم روی یک صفحه یا آنلاین با دوستات بازی کن و ایکسپی بگیر.'
            : 'Each one is its own game. Play the team games on one screen or online with friends and earn XP.'
        }
      />
      <GameCards {...hub} withSecondChapter />
    </>
  );
}
