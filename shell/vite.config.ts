import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** Makes the shell one script, since Electron runs no TypeScript; the pages build separately. */
export default defineConfig({
  root: here('.'),
  publicDir: false,
  // The pages and their shell use the same web service.
  envDir: here('..'),
  build: {
    ssr: here('main.ts'),
    outDir: here('dist'),
    target: 'node22',
    rolldownOptions: {
      external: ['electron'],
      // A CommonJS script finishes before the platform is ready.
      output: { format: 'cjs', entryFileNames: 'main.cjs' },
    },
  },
});
