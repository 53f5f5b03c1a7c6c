import { currentAccount, isSignedIn } from '../../account/session.ts';
import { HomeHub } from '../../hub/HomeHub.tsx';
import { loadProfile } from '../../kit/profile.ts';
import { accountGreeting } from '../greeting.ts';
import { handleMenuAction } from '../menu.ts';
import type { ScreenProps } from '../root.ts';

/** The hub, and the screen of every route that has none of its own. */
export function HubScreen({ route, root }: ScreenProps) {
  const account = isSignedIn() ? currentAccount() : null;
  const { greetingName, accountLabel } = accountGreeting(
    account,
    loadProfile()?.firstName,
    root.lang,
  );
  return (
    <HomeHub
      view={(route.name === 'splash' && route.view) || 'choice'}
      onView={(view) => root.go({ name: 'splash', view })}
      name={greetingName}
      accountLabel={accountLabel}
      onAccount={() => handleMenuAction({ type: 'login' }, root)}
      onHelp={() => handleMenuAction({ type: 'tour' }, root)}
      onAbout={() => root.openDialog('about')}
    />
  );
}
