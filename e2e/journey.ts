import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { closeApp, openPages, withOwnPages } from './app';

after(closeApp);

async function keepPictures(name: string) {
  for (const [index, page] of openPages().entries()) {
    const path = `e2e/failures/${name.replace(/\W+/g, '-')}${index}.png`;
    await page.screenshot({ path });
    console.log(`See ${path}`);
  }
}

/** What the page's content security policy has blocked. */
const refusedIn = async (page: Page) =>
  (await page.consoleMessages())
    .map(said => said.text())
    .filter(text => /Content Security Policy/.test(text));

/** One way of a member through the app. If it fails, e2e/failures/ shows the screen. */
export function journey(name: string, walk: () => Promise<void>) {
  const walkAlone = async () => {
    try {
      await walk();
      for (const page of openPages()) {
        assert.deepEqual(await page.pageErrors(), []);
        assert.deepEqual(await refusedIn(page), []);
      }
    } catch (error) {
      await keepPictures(name);
      throw error;
    } finally {
      for (const page of openPages()) await page.context().close();
    }
  };
  test(name, () => withOwnPages(walkAlone));
}
