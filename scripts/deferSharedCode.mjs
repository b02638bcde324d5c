import { readFileSync, writeFileSync } from 'node:fs';

// The exporter puts whatever two pages share into one file and loads it before the first page. That file grows with
// every feature, so the page only names it here: src/native/sharedCode.web.ts loads it when a page first needs it.
const PAGE = 'dist/index.html';
const page = readFileSync(PAGE, 'utf8');
writeFileSync(
  PAGE,
  page.replace(
    /<script src="([^"]*__common[^"]*)" defer><\/script>/,
    '<link id="shared-code" rel="prefetch" as="script" href="$1">',
  ),
);
