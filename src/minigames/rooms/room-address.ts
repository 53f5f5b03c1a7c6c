const PARAMETER = 'room';

/** The room code in the page's address, capital; it leaves the address once it is read. */
export function takeRoomFromAddress(): string {
  const address = new URL(window.location.href);
  const code = address.searchParams.get(PARAMETER);
  if (code === null) return '';
  address.searchParams.delete(PARAMETER);
  window.history.replaceState(window.history.state, '', address);
  return /^[a-z0-9]{4}$/i.test(code) ? code.toUpperCase() : '';
}
