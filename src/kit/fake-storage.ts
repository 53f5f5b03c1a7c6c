import { beforeEach, vi } from 'vitest';

/** For tests: the device's storage, empty before each of them. */
export function fakeStorage() {
  const device = { stored: new Map<string, string>(), canStore: true };
  const storage = {
    get length() {
      return device.stored.size;
    },
    key: (index: number) => [...device.stored.keys()][index] ?? null,
    getItem: (key: string) => device.stored.get(key) ?? null,
    removeItem: (key: string) => void device.stored.delete(key),
    setItem: (key: string, text: string) => {
      if (!device.canStore) throw new Error('full');
      device.stored.set(key, text);
    },
  };
  beforeEach(() => {
    device.stored.clear();
    device.canStore = true;
    vi.stubGlobal('localStorage', storage);
    return () => vi.unstubAllGlobals();
  });
  return device;
}
