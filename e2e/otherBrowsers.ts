import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { after, before, test } from 'node:test';
import { installOtherBrowsers } from '../scripts/browser.mjs';
import { buildAppWhenChanged } from '../scripts/prepare.mjs';
import { freePort, startSandbox } from '../scripts/server.mjs';
import { type Visit, visit } from './otherBrowser';
import { type Driver, openFirefox, openWebKit } from './webDriver';

// Shows that the app also works in Firefox and in Safari's engine: npm run browsers

const PAGES = 12;
const ENTER = '\uE007';
const FAILURES = 'e2e/failures';

let app = '';
let stop = () => {};

before(async () => {
  installOtherBrowsers();
  buildAppWhenChanged();
  const port = await freePort();
  const { server } = await startSandbox(await freePort(), port);
  stop = () => server.kill();
  app = `http://localhost:${port}`;
});

after(() => stop());

async function inBrowser(name: string, opening: Promise<Driver>, walk: (browser: Visit) => Promise<void>) {
  const driver = await opening;
  const browser = await visit(driver);
  try {
    await walk(browser);
  } catch (error) {
    mkdirSync(FAILURES, { recursive: true });
    await browser.takePicture(`${FAILURES}/${name}.png`);
    console.log(`See ${FAILURES}/${name}.png`);
    throw error;
  } finally {
    driver.close();
  }
}

/** The text of a page, once it is drawn. */
function readPage(number: number) {
  const page = document.querySelector(`.page[data-page-number="${number}"]`);
  page?.scrollIntoView();
  const canvas = page?.querySelector('canvas');
  const pixels = canvas?.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height).data;
  const isDrawn = pixels?.some((value, place) => place % 4 < 3 && value < 100);
  return isDrawn && page?.querySelector('.textLayer')?.textContent;
}

async function readDocuments({ open, press, pressOn, type, see, seeNewTab, run, until }: Visit) {
  await open(`${app}/open/documentsAndForms`);
  await press('Sign in');
  await type('#userId', 'ada');
  await type('#password', 'any');
  await press('Sign in');

  await type('[type=search]', `evidence${ENTER}`);
  await press('Evidence of coverage');
  await see(`Page 1 of ${PAGES}`);
  for (let page = 1; page <= PAGES; page++) {
    const text = await until(() => run(readPage, page), `Page ${page}`);
    assert.match(String(text), page === 1 ? /The whole contract/ : new RegExp(`${page - 1}\\. `));
  }
  // Only the browser's own viewer can print.
  await press('Share or print');
  await seeNewTab(/^blob:/);
  await pressOn('.page a[href]');
  await seeNewTab(/your-rights$/);

  await press('Home');
  await press('ID card');
  await press('Share or print as PDF');
  assert.match(String(await until(() => run(readPage, 1), 'The ID card')), /KX1001/);
}

for (const [name, open] of Object.entries({ Firefox: openFirefox, WebKit: openWebKit }))
  test(`${name}: Ada reads a document of ${PAGES} pages, prints it, follows its link, and sees her ID card`, () =>
    inBrowser(name, open(), readDocuments));

test('Firefox: somebody who blocks all cookies learns why the app doesn’t open', () =>
  inBrowser('cookies', openFirefox({ 'network.cookie.cookieBehavior': 2 }), async ({ open, until, run }) => {
    await open(app);
    await until(() => run(() => document.querySelector('.opening p')?.checkVisibility()), 'The reason');
  }));
