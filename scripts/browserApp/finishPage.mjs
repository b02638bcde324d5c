import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import { openingPage, openingStyle } from './openingPage.mjs';
import { shrinkFonts } from './smallFonts.mjs';
import { splitSharedCode } from './splitSharedCode.mjs';
import { splitStart } from './splitStart.mjs';

const FOLDER = 'dist';
const PAGE = join(FOLDER, 'index.html');
const FIRST_FONTS = /(LibreBaskerville_700Bold|Sarabun_400Regular|Sarabun_700Bold)\.\w+\.woff2$/;

const written = readdirSync(FOLDER, { recursive: true }).map(file => file.replaceAll('\\', '/'));
const scripts = written.filter(file => file.endsWith('.js'));
const fonts = await shrinkFonts(
  FOLDER,
  // Documents need theirs as they are.
  written.filter(file => file.endsWith('.ttf') && !file.includes('pdfjs-dist')),
  scripts,
);

// Loads the fonts of the first screen at the same time as the code, not afterwards.
const preloads = fonts
  .filter(file => FIRST_FONTS.test(file))
  .map(file => `<link rel="preload" as="font" type="font/woff2" href="/${file}" crossorigin>`);

// Shared code isn't loaded before a page needs it: see src/native/page/sharedCode.web.ts.
const [startTag, start] = /<script src="\/([^"]*index-\w+\.js)" defer><\/script>/.exec(
  readFileSync(PAGE, 'utf8'),
);
const shared = scripts.find(file => /__common-\w+\.js$/.test(file));
const pages = scripts.filter(file => file !== start && file !== shared);
const { signIn, next, others } = splitSharedCode(FOLDER, shared, pages);
const startParts = splitStart(FOLDER, start);

const page = readFileSync(PAGE, 'utf8')
  .replace(
    /<script src="[^"]*__common[^"]*" defer><\/script>/,
    `<meta name="shared-code" content="/${signIn}" data-next="${next.map(group => group.map(file => `/${file}`).join(' ')).join()}">`,
  )
  .replace(startTag, startParts.map(file => `<script src="/${file}" defer></script>`).join(''))
  .replace('</head>', `${preloads.join('')}${openingStyle}</head>`)
  .replace('<div id="root"></div>', `<div id="root">${openingPage}</div>`);
writeFileSync(PAGE, page);

// Compresses everything once, so that no answer has to wait for it.
const brotli = promisify(brotliCompress);
const compress = promisify(gzip);
await Promise.all(
  [...pages, ...startParts, signIn, ...others].map(async file => {
    const path = join(FOLDER, file);
    const content = await readFile(path);
    const params = { [constants.BROTLI_PARAM_QUALITY]: 10 };
    await Promise.all([
      brotli(content, { params }).then(small => writeFile(`${path}.br`, small)),
      compress(content).then(small => writeFile(`${path}.gz`, small)),
    ]);
  }),
);
