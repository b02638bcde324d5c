import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const FOLDER = 'dist';
const PAGE = join(FOLDER, 'index.html');
const FIRST_FONTS = /(LibreBaskerville_700Bold|Sarabun_400Regular|Sarabun_700Bold)\.\w+\.ttf$/;

const files = readdirSync(FOLDER, { recursive: true });

// The fonts of the first screen come beside the code, not after it.
const preloads = files
  .filter(file => FIRST_FONTS.test(file))
  .map(file => `/${file.replaceAll('\\', '/')}`)
  .map(address => `<link rel="preload" as="font" type="font/ttf" href="${address}" crossorigin>`);

// The exporter puts whatever two pages share into one file and loads it before the first page. That file grows with
// every feature, so the page only names it here: src/native/sharedCode.web.ts loads it when a page first needs it.
const page = readFileSync(PAGE, 'utf8')
  .replace(
    /<script src="([^"]*__common[^"]*)" defer><\/script>/,
    '<link id="shared-code" rel="prefetch" as="script" href="$1">',
  )
  .replace('</head>', `${preloads.join('')}</head>`);
writeFileSync(PAGE, page);

// Compressed once here, so that no answer has to wait for it.
const brotli = promisify(brotliCompress);
const compress = promisify(gzip);
await Promise.all(
  files
    .filter(file => /^(_expo|assets).*\.(js|ttf)$/.test(file))
    .map(async file => {
      const path = join(FOLDER, file);
      const content = await readFile(path);
      const params = { [constants.BROTLI_PARAM_QUALITY]: 10 };
      await Promise.all([
        brotli(content, { params }).then(small => writeFile(`${path}.br`, small)),
        compress(content).then(small => writeFile(`${path}.gz`, small)),
      ]);
    }),
);
