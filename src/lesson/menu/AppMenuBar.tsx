import { type ChangeEvent, type ReactNode, useEffect, useRef, useState } from 'react';
import { currentAccount, isSignedIn } from '../../account/session.ts';
import { applyZoomHotkey, type ZoomDirection } from '../../editor/zoom-router.ts';
import { focusMenuButton, useDismiss } from '../../kit/dismiss.ts';
import { rememberFocus } from '../../kit/focusable.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { directionOf } from '../../kit/text.ts';
import { loadEditorMaps, type SavedMap } from '../maps/saved-maps.ts';
import { MenuDivider, MenuItem, MenuSection } from './MenuItem.tsx';
import type { MenuAction } from './menu-action.ts';
import { RecentMapsMenu } from './RecentMapsMenu.tsx';

interface EnabledMenus {
  /** The row that opens the map editor; shown unless false, as on the editor itself. */
  mapEditor?: boolean;
  /** The rows about map files; shown unless false. */
  file?: boolean;
  saveMap?: boolean;
  /** The zoom rows. */
  view?: boolean;
}

interface AppMenuBarProps {
  onAction: (action: MenuAction) => void;
  enabledMenus?: EnabledMenus;
  title?: string;
  subtitle?: string;
  /** Without background and shadow, over a picture. */
  transparent?: boolean;
  /** Stays in sight while the page scrolls. */
  isPinned?: boolean;
  /** Shown at the end of the bar. */
  children?: ReactNode;
}

/** The head of the practice screen and the map editor, with the program's menu. */
export function AppMenuBar(props: AppMenuBarProps) {
  const { onAction, enabledMenus = {}, title, subtitle, transparent } = props;
  const { lang, t } = useI18n();
  const [open, setOpen] = useState(false);
  const [recents, setRecents] = useState<SavedMap[]>([]);
  const bar = useRef<HTMLElement>(null);
  const fileChooser = useRef<HTMLInputElement>(null);
  useDismiss(bar, open, () => setOpen(false));

  const toggle = () => {
    if (!open) setRecents(loadEditorMaps());
    setOpen(!open);
  };
  const act = (action: MenuAction) => {
    focusMenuButton(bar);
    onAction(action);
    setOpen(false);
  };
  const chooseFile = () => {
    setOpen(false);
    fileChooser.current?.click();
  };
  const onFileChosen = ({ target }: ChangeEvent<HTMLInputElement>) => {
    const file = target.files?.[0];
    if (file) onAction({ type: 'openMap', file });
    // So that the same file can be chosen again.
    target.value = '';
  };

  return (
    <header
      ref={bar}
      dir={directionOf(lang)}
      className={`${props.isPinned ? 'sticky top-0' : 'relative'} z-menu grid grid-cols-[1fr_auto_1fr] items-center low:flex low:h-full px-3 py-1 text-ink pro:text-night-text ${transparent ? '' : 'border-b border-ink/10 bg-white shadow-card pro:border-night-line pro:bg-night'}`}
    >
      <button
        type="button"
        data-tour="menu"
        aria-expanded={open}
        onClick={toggle}
        className="flex min-h-12 items-center gap-2 justify-self-start rounded-2xl px-3 text-lg font-extrabold hover:bg-current/5"
      >
        <img src="sprites/robot.svg" alt="" width={28} height={28} />
        {t('appTitle')}
        <span aria-hidden="true">▾</span>
      </button>
      <div className="hidden flex-col items-center leading-snug md:flex low-game:hidden low:hidden">
        {title && <strong className="font-extrabold">{title}</strong>}
        {subtitle && (
          <small className="text-sm text-ink-soft pro:text-night-soft">{subtitle}</small>
        )}
      </div>
      {props.children}
      <input
        ref={fileChooser}
        type="file"
        hidden
        accept="application/json,.json"
        onChange={onFileChosen}
      />
      {open && (
        <div className="absolute start-3 top-full mt-1 max-h-[78vh] w-72 max-w-[calc(100vw-1.5rem)] origin-top overflow-y-auto rounded-card bg-white p-2 text-ink shadow-card ring-1 ring-ink/10 transition duration-160 motion-safe:starting:scale-95 motion-safe:starting:opacity-0">
          <MenuRows
            enabledMenus={enabledMenus}
            recents={recents}
            act={act}
            chooseFile={chooseFile}
          />
        </div>
      )}
    </header>
  );
}

interface MenuRowsProps {
  enabledMenus: EnabledMenus;
  recents: SavedMap[];
  /** Hands an action over and closes the menu. */
  act: (action: MenuAction) => void;
  chooseFile: () => void;
}

const TEXTS = {
  toMain: { fa: 'بازگشت به منوی اصلی', en: 'Back to main menu' },
  maps: { fa: 'نقشه‌ها', en: 'Maps' },
  chooseMap: { fa: 'انتخاب نقشه', en: 'Choose a map' },
  mapEditor: { fa: 'سازنده نقشه', en: 'Map editor' },
  levels: { fa: 'سطح‌ها', en: 'Levels' },
  otherLevels: { fa: 'سایر سطح‌ها', en: 'Other levels' },
  tools: { fa: 'ابزارها', en: 'Tools' },
  customize: { fa: 'دلخواه‌سازی', en: 'Customize' },
  voice: { fa: 'صدا', en: 'Voice' },
  language: { fa: 'زبان: English', en: 'Language: فارسی' },
  help: { fa: 'راهنما', en: 'Help' },
  logIn: { fa: 'ورود به اکانت', en: 'Log in' },
  loggedIn: { fa: 'وارد اکانت شدی', en: 'Logged in' },
  leaderboard: { fa: 'لیدربورد و امتیازها', en: 'Leaderboard' },
  tour: { fa: 'راهنمای شروع', en: 'Getting started' },
  about: { fa: 'درباره‌ی ما', en: 'About us' },
  reset: { fa: 'ریست تنظیمات', en: 'Reset settings' },
  view: { fa: 'نما', en: 'View' },
  exit: { fa: 'خروج', en: 'Exit' },
};

/** The actions that carry no data. */
type PlainAction = Exclude<MenuAction['type'], 'lessons' | 'openMap' | 'loadRecent'>;

function MenuRows({ enabledMenus, recents, act, chooseFile }: MenuRowsProps) {
  const { lang, setLang, t } = useI18n();
  const { mapEditor = true, file = true, saveMap = false, view = false } = enabledMenus;
  useEffect(rememberFocus, []);
  const signedIn = isSignedIn();
  const account = currentAccount()?.name || TEXTS.loggedIn[lang];

  const row = (icon: string, label: string, type: PlainAction) => (
    <MenuItem icon={icon} label={label} onClick={() => act({ type })} />
  );
  const zoomRow = (
    icon: string,
    label: string,
    direction: ZoomDirection,
    type: 'zoomIn' | 'zoomOut' | 'zoomReset',
  ) => {
    const zoom = () => {
      applyZoomHotkey(direction);
      act({ type });
    };
    return <MenuItem icon={icon} label={label} onClick={zoom} />;
  };

  return (
    <>
      {row('🏠', TEXTS.toMain[lang], 'home')}
      <MenuDivider />
      <MenuSection title={TEXTS.maps[lang]}>
        {row('🗺️', TEXTS.chooseMap[lang], 'mapPicker')}
        {mapEditor && row('🛠️', TEXTS.mapEditor[lang], 'mapEditor')}
        {file && <MenuItem icon="📁" label={t('menuOpenMap')} onClick={chooseFile} />}
        {file && saveMap && row('💾', t('menuSaveMap'), 'saveMap')}
        {file && recents.length > 0 && (
          <RecentMapsMenu
            recents={recents}
            onPick={(map) => act({ type: 'loadRecent', map })}
            lang={lang}
          />
        )}
      </MenuSection>
      <MenuDivider />
      <MenuSection title={TEXTS.levels[lang]}>
        {row('🎓', TEXTS.otherLevels[lang], 'otherLevels')}
      </MenuSection>
      <MenuDivider />
      <MenuSection title={TEXTS.tools[lang]}>
        {row('🎨', TEXTS.customize[lang], 'customize')}
        {row('🎙️', TEXTS.voice[lang], 'voice')}
        <MenuItem
          icon="🌐"
          label={TEXTS.language[lang]}
          onClick={() => setLang(lang === 'fa' ? 'en' : 'fa')}
        />
        {row('📖', TEXTS.help[lang], 'cheat')}
        {row('🔑', signedIn ? `${account} ✅` : TEXTS.logIn[lang], 'login')}
        {signedIn && row('🏆', TEXTS.leaderboard[lang], 'login')}
        {row('🧭', TEXTS.tour[lang], 'tour')}
        {row('ℹ️', TEXTS.about[lang], 'about')}
        {row('♻️', TEXTS.reset[lang], 'resetSettings')}
      </MenuSection>
      {view && (
        <>
          <MenuDivider />
          <MenuSection title={TEXTS.view[lang]}>
            {zoomRow('➕', t('menuZoomIn'), 'in', 'zoomIn')}
            {zoomRow('➖', t('menuZoomOut'), 'out', 'zoomOut')}
            {zoomRow('↺', t('menuZoomReset'), 'reset', 'zoomReset')}
          </MenuSection>
        </>
      )}
      <MenuDivider />
      {row('⤴', TEXTS.exit[lang], 'home')}
    </>
  );
}
