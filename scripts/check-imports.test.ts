import { expect, test } from 'vitest';
import { importFault } from './check-imports.ts';

test.each([
  ['lesson/player/LessonPlayer.tsx', '../../engine/world.ts', undefined],
  ['lesson/player/LessonPlayer.tsx', './lesson-texts.ts', undefined],
  ['kit/menu.ts', '../hub/saved-maps.ts', 'stands above'],
  ['forest/screen.tsx', '../minigames/team.ts', 'share a rung'],
  ['lost/file.ts', '../kit/text.ts', 'without a rung'],
  ['kit/dialog.ts', './Dialog.tsx', 'never imports a component'],
  ['app/About.tsx', '../../package.json', undefined],
  ['content/lesson.ts', 'react', 'plain Node'],
  ['engine/world.ts', '@react-three/fiber', 'plain Node'],
  ['world/stage.ts', 'pixi.js', undefined],
  ['account/calls.ts', '../../service/app.ts', 'beside it'],
  ['account/calls.test.ts', '../../service/app.ts', undefined],
  ['main.tsx', './styles.css', undefined],
])('%s importing %s', (file, named, fault) => {
  if (fault) expect(importFault(file, named)).toContain(fault);
  else expect(importFault(file, named)).toBeUndefined();
});
