/** What makes a web site and the desktop shell's app folder of the built pages. */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import subsetFont from 'subset-font';
import { build, type Plugin, type Rolldown } from 'vite';
import { routeTags, START_PAGE, siteMap, sitePages, titleTag } from './site-pages.ts';

const root = fileURLToPath(new URL('..', import.meta.url));

/** The faces of Vazirmatn that the pages use, by weight. */
const FONT_FACES = {
  300: 'Vazirmatn-Light.woff2',
  400: 'Vazirmatn-Regular.woff2',
  500: 'Vazirmatn-Medium.woff2',
  600: 'Vazirmatn-SemiBold.woff2',
  700: 'Vazirmatn-Bold.woff2',
  800: 'Vazirmatn-ExtraBold.woff2',
};

/** What the pages write: Latin and Arabic letters, digits, punctuation and arrows, as code points. */
const WRITTEN = [
  [0x20, 0x7e],
  [0xa0, 0xff],
  [0x621, 0x655],
  [0x660, 0x66c],
  [0x6f0, 0x6f9],
  [0x200b, 0x206f],
  [0x2190, 0x2193],
] as const;

/** The letters and marks that Persian and Kurdish add. */
const ADDED = '،؛؟ٰپچڕژکگڵۀۂۆیێە−';

const written = WRITTEN.flatMap(([first, last]) =>
  Array.from({ length: last - first + 1 }, (_, at) => String.fromCodePoint(first + at)),
).join('');

/** A face without the letters of other languages, which are nearly half of it. */
const readFont = async (file: string) =>
  subsetFont(
    await readFile(join(root, 'node_modules/vazirmatn/fonts/webfonts', file)),
    written + ADDED,
    {
      targetFormat: 'woff2',
    },
  );

/** Vazirmatn under a second name, for Persian alone: in code all else keeps the code's own face. */
const PERSIAN = 'unicode-range: U+600-6FF, U+200C;';

const fontStyle = `<style>${Object.entries(FONT_FACES)
  .flatMap(([weight, file]) =>
    Object.entries({ Vazirmatn: '', Persian: PERSIAN }).map(
      ([family, range]) => `
      @font-face {
        font-family: "${family}";
        font-weight: ${weight};
        font-display: swap;
        src: url("./fonts/${file}") format("woff2");
        ${range}
      }`,
    ),
  )
  .join('')}
    </style>`;

/** A source file with all it imports as one plain script, to be written into the page. */
async function bundleScript(source: string): Promise<string> {
  const [output] = (await build({
    root,
    configFile: false,
    publicDir: false,
    logLevel: 'warn',
    build: {
      write: false,
      minify: true,
      target: 'es2022',
      lib: { entry: source, formats: ['iife'], name: 'page' },
    },
  })) as Rolldown.RolldownOutput[];
  return output!.output[0].code.trim();
}

/** `siteUrl` is where the site's start page will stand, ending with "/". */
export function site(siteUrl: string): Plugin {
  return {
    name: 'bitvale-site',

    transformIndexHtml: {
      order: 'post',
      async handler(page) {
        let html = page
          .replace('<!--font-faces-->', fontStyle)
          .replace('<!--title-->', titleTag('home'))
          .replace(
            '</head>',
            `  <link rel="manifest" href="./manifest.webmanifest" />
    ${routeTags('home', START_PAGE)}
  </head>`,
          );
        for (const [tag, source] of page.matchAll(/<script data-source="(.+?)"><\/script>/g)) {
          const code = await bundleScript(source!);
          html = html.replace(tag, () => `<script>${code}</script>`);
        }
        return html;
      },
    },

    configureServer(server) {
      server.middlewares.use('/fonts', (request, response, next) => {
        const file = Object.values(FONT_FACES).find((name) => request.url === `/${name}`);
        if (!file) return next();
        response.setHeader('content-type', 'font/woff2');
        void readFont(file).then((font) => response.end(font));
      });
    },

    async generateBundle() {
      for (const file of Object.values(FONT_FACES)) {
        this.emitFile({ type: 'asset', fileName: `fonts/${file}`, source: await readFont(file) });
      }
      this.emitFile({ type: 'asset', fileName: 'sitemap.xml', source: siteMap(siteUrl) });
    },

    // The start page is complete only now.
    async writeBundle({ dir }) {
      const startPage = await readFile(join(dir!, 'index.html'), 'utf8');
      for (const [file, html] of sitePages(startPage, siteUrl)) {
        await mkdir(dirname(join(dir!, file)), { recursive: true });
        await writeFile(join(dir!, file), html);
      }
    },
  };
}
