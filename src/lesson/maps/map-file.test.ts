import { expect, test, vi } from 'vitest';
import type { WorldConfig } from '../../engine/world-config.ts';
import { downloadMapFile, readMapFile } from './map-file.ts';

const config: WorldConfig = {
  width: 3,
  height: 2,
  robot: { position: { x: 0, y: 1 }, direction: 'east' },
  walls: [{ x: 1, y: 0 }],
  items: [{ position: { x: 2, y: 1 }, item: { type: 'gem' } }],
};

const picked = (value: unknown) =>
  readMapFile(new Blob([typeof value === 'string' ? value : JSON.stringify(value)]));

/** A page that takes downloads, keeping what it was handed. */
function stubDownloads() {
  const files: { name: string; data: Blob }[] = [];
  const link = {
    href: '',
    download: '',
    remove: () => {},
    click: () => files.push({ name: link.download, data: blobs.get(link.href)! }),
  };
  const blobs = new Map<string, Blob>();
  vi.stubGlobal('document', { createElement: () => link, body: { append: () => {} } });
  vi.spyOn(URL, 'createObjectURL').mockImplementation((blob) => {
    const address = `blob:${blobs.size}`;
    blobs.set(address, blob as Blob);
    return address;
  });
  return files;
}

test('a map comes back from its file as it was, Persian name included', async () => {
  const files = stubDownloads();
  expect(downloadMapFile('هزارتوی ۱', config)).toBe(true);
  expect(downloadMapFile('', config)).toBe(true);
  expect(files.map(({ name }) => name)).toEqual(['هزارتوی ۱.json', 'map.json']);
  expect(files[0].data.type).toBe('application/json');
  expect(await files[0].data.text()).toMatch(/^\{\n {2}"name": "هزارتوی ۱",\n {2}"config": \{\n/);
  expect(await readMapFile(files[0].data)).toEqual({ name: 'هزارتوی ۱', config });

  vi.stubGlobal('document', undefined);
  expect(downloadMapFile('Maze', config)).toBe(false);
  vi.unstubAllGlobals();
});

test('a file from elsewhere is brought into shape, or refused', async () => {
  expect(await picked({ config })).toEqual({ name: 'Imported map', config });
  expect(await picked({ name: 'x'.repeat(50), config })).toEqual({ name: 'x'.repeat(40), config });
  // The editor cuts it.
  const large = { ...config, width: 64, height: 64 };
  expect(await picked({ config: large })).toMatchObject({ config: large });
  const notMaps = [
    null,
    7,
    { name: 'Maze' },
    { config: { ...config, width: 1_000_000 } },
    { config: { ...config, robot: { position: { x: 3, y: 0 }, direction: 'east' } } },
    { config: { ...config, walls: 'everywhere' } },
  ];
  for (const document of notMaps) {
    await expect(picked(document), JSON.stringify(document)).rejects.toThrow('Invalid map file');
  }
  await expect(picked('Dear diary')).rejects.toThrow(SyntaxError);
});
