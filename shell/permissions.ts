import type { Session } from 'electron';
import { isOwnPage } from './links.ts';

/** What the game asks the system for; Electron would grant everything without asking. */
const NEEDED = new Set([
  // The microphone, for spoken commands. No page has to know what a child looks like.
  'media',
  'clipboard-sanitized-write',
  // A school may run the web service in its own network.
  'local-network',
  'local-network-access',
  'loopback-network',
]);

const isGranted = (permission: string, address: string, wantsCamera: boolean): boolean =>
  NEEDED.has(permission) && isOwnPage(address) && !wantsCamera;

/** Grants the program's own pages what the game needs, and nothing to anybody else. */
export function limitPermissions(session: Session): void {
  session.setPermissionRequestHandler((_contents, permission, answer, details) => {
    const wantsCamera = 'mediaTypes' in details && details.mediaTypes?.includes('video') === true;
    answer(isGranted(permission, details.requestingUrl, wantsCamera));
  });
  session.setPermissionCheckHandler((_contents, permission, origin, { mediaType }) =>
    isGranted(permission, origin, mediaType === 'video'),
  );
}
