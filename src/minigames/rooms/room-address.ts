const PARAMETER = 'room';

/** The room code in the page's address, in capitals. */
export function roomInAddress(): string {
  const code = new URL(window.location.href).searchParams.get(PARAMETER) ?? '';
  return /^[a-z0-9]{4}$/i.test(code) ? code.toUpperCase() : '';
}

/** Once read, the code leaves the address: the next game opened here begins without it. */
export function clearRoomInAddress(): void {
  const address = new URL(window.location.href);
  if (!address.searchParams.has(PARAMETER)) return;
  address.searchParams.delete(PARAMETER);
  window.history.replaceState(window.history.state, '', address);
}
