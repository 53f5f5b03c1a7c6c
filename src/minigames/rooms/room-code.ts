export const ROOM_CODE_LENGTH = 4;

/** Room codes are capital letters and digits, however they are typed. */
export const roomCode = (typed: string): string => typed.trim().toUpperCase();

/** What carries the code in a page's address. */
const PARAMETER = 'room';

/** The room code in the page's address, in capitals. */
export function roomInAddress(): string {
  const code = new URL(window.location.href).searchParams.get(PARAMETER) ?? '';
  return /^[a-z0-9]+$/i.test(code) && code.length === ROOM_CODE_LENGTH ? code.toUpperCase() : '';
}

/** Once read, the code leaves the address: the next game opened here begins without it. */
export function clearRoomInAddress(): void {
  const address = new URL(window.location.href);
  if (!address.searchParams.has(PARAMETER)) return;
  address.searchParams.delete(PARAMETER);
  window.history.replaceState(window.history.state, '', address);
}
