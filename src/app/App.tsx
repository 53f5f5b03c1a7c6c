import { Suspense, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { keepUploading } from '../account/progress-upload.ts';
import { initMusic } from '../celebration/music.ts';
import { GameLoading } from '../kit/GameLoading.tsx';
import { useGamepadNavigation } from '../kit/gamepad.ts';
import { useI18n } from '../kit/i18n.tsx';
import { applyProjectorMode } from '../kit/projector.ts';
import type { ToastRecord } from '../kit/Toast.tsx';
import { AppOverlays } from './AppOverlays.tsx';
import { initialRoute, syncUrlToRoute, urlKeyForRoute } from './address.ts';
import { armBackGuard, installBackHandling } from './back-guard.ts';
import { hasDialog } from './dialogs.tsx';
import { IntroScreen } from './IntroScreen.tsx';
import type { DialogName, Root } from './root.ts';
import type { Route } from './route.ts';
import { hasScreen, screenOf } from './screens.tsx';
import { tourSeen } from './tour.ts';
import { useAccountDialog } from './use-account-dialog.ts';

/** How long the hub stands before the tour of a first visit begins. */
const TOUR_DELAY_MS = 700;

/** Sent to the window by a tap on the notice of a teacher's new question. */
const OPEN_CLASSROOM = 'bexi:open-classroom';

const isHubHome = (route: Route): boolean =>
  route.name === 'splash' && (route.view ?? 'choice') === 'choice';

/** The root: it knows which screen is shown, and what lies over it. */
export function App() {
  const { lang } = useI18n();
  const [first] = useState(initialRoute);
  const [showIntro, setShowIntro] = useState(first.showIntro);
  const [route, go] = useState<Route>(first.route);
  const [dialogs, setDialogs] = useState<ReadonlySet<DialogName>>(new Set());
  const [toast, setToast] = useState<ToastRecord | null>(null);
  const account = useAccountDialog(showIntro);

  const root: Root = {
    lang,
    route,
    go,
    isBuilt: (name) => hasScreen(name) || hasDialog(name),
    openDialog: (name) => setDialogs((open) => new Set(open).add(name)),
    closeDialog: (name) =>
      setDialogs((open) => new Set([...open].filter((other) => other !== name))),
    openAccountDialog: account.openAccountDialog,
    sessionVersion: account.sessionVersion,
    requireSignIn: account.requireSignIn,
    showToast: (text, kind) => setToast({ text, kind }),
  };

  useGamepadNavigation();
  useEffect(applyProjectorMode, []);
  useEffect(initMusic, []);
  useEffect(keepUploading, []);
  useEffect(() => {
    const openClassroom = () => go({ name: 'classroom' });
    window.addEventListener(OPEN_CLASSROOM, openClassroom);
    return () => window.removeEventListener(OPEN_CLASSROOM, openClassroom);
  }, []);

  const showAddress = useEffectEvent(() => {
    if (!showIntro) syncUrlToRoute(urlKeyForRoute(route));
  });
  const goBack = useEffectEvent(() => {
    if (isHubHome(route)) return false;
    go({ name: 'splash' });
    return true;
  });
  useEffect(
    () =>
      installBackHandling(
        () => goBack(),
        () => showAddress(),
      ),
    [],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: the address follows the screen
  useEffect(() => {
    armBackGuard();
    showAddress();
  }, [route, showIntro]);

  // The page scrolls before the screen's own effects, which may bring a place of it into view.
  // biome-ignore lint/correctness/useExhaustiveDependencies: every screen starts at its top
  useLayoutEffect(() => {
    window.scrollTo(0, 0);
  }, [route, showIntro]);

  const isTourTime = !showIntro && account.accountDialog === null && isHubHome(route);
  const offerTour = useEffectEvent(() => {
    if (!tourSeen()) root.openDialog('tour');
  });
  useEffect(() => {
    if (!isTourTime) return;
    const timer = setTimeout(() => offerTour(), TOUR_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isTourTime]);

  const enter = () => {
    setShowIntro(false);
    account.promptSignIn();
  };

  const Screen = screenOf(route);
  return (
    <>
      {showIntro ? (
        <IntroScreen onEnter={enter} />
      ) : (
        <Suspense fallback={<GameLoading />}>
          <Screen route={route} root={root} />
        </Suspense>
      )}
      <AppOverlays
        root={root}
        open={dialogs}
        account={account}
        toast={toast}
        onToastDone={() => setToast(null)}
        showIntro={showIntro}
      />
    </>
  );
}
