import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openApp, settled, signedIn, signIn } from './app';
import { journey } from './journey';

const focused = (page: Page) =>
  page.evaluate(() => document.activeElement?.ariaLabel ?? document.activeElement?.textContent ?? '');

const describe = (element: Element) =>
  document.getElementById(element.getAttribute('aria-describedby') ?? '')?.textContent ?? '';

/** Presses Tab until the element with this name has the focus, like somebody without a mouse. */
async function tabTo(page: Page, name: RegExp) {
  for (let presses = 0; presses < 60; presses++) {
    await page.keyboard.press('Tab');
    if (name.test(await focused(page))) return;
  }
  assert.fail(`Tab never reaches ${name}`);
}

journey('Ada opens a claim and comes back with the keyboard alone', async () => {
  const page = await signedIn('ada');
  await settled(page);
  await tabTo(page, /^Claims$/);
  await page.keyboard.press('Enter');
  await page.getByText('1 to 10 of 51 claims').waitFor();
  await settled(page);
  assert.equal(await focused(page), 'Claims');
  assert.match(await page.title(), /^Claims · /);

  await tabTo(page, /^Filter and sort$/);
  await page.keyboard.press('Enter');
  // A window only handles Escape once it has opened.
  await settled(page);
  const sort = page.getByRole('radio');
  await sort.first().focus();
  await page.keyboard.press('ArrowDown');
  assert.equal(await sort.nth(1).getAttribute('aria-checked'), 'true');
  await page.keyboard.press('Escape');

  await tabTo(page, /Calvera Imaging Center/);
  await page.keyboard.press('Enter');
  await page.getByText('Why it was denied').waitFor();
  await settled(page);
  assert.equal(await focused(page), 'MRI of the knee, Contrast agent');
  // The browser's history must not show what she was treated for.
  assert.match(await page.title(), /^Claim details · /);
  // Text above the title is read together with it.
  assert.match(await page.locator(':focus').evaluate(describe), /^Denied/);
  await page.keyboard.press('Shift+Tab');
  assert.equal(await focused(page), 'Do you need help?');
  await page.keyboard.press('Shift+Tab');
  assert.equal(await focused(page), 'Back');
  await page.keyboard.press('Enter');
  await page.getByText('1 to 10 of 51 claims').waitFor();
  await settled(page);
  assert.match(await focused(page), /Calvera Imaging Center/);

  // Turning the page removes the focused button.
  await page.getByRole('button', { name: 'Next page' }).focus();
  await page.keyboard.press('Enter');
  await page.getByText('11 to 20 of 51 claims').waitFor();
  assert.equal(await focused(page), 'Filter and sort');

  await page.getByRole('button', { name: 'Back' }).focus();
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
  await settled(page);
  assert.equal(await focused(page), 'Claims');
});

/** Presses Enter on a button, and waits for the result. */
async function enter(page: Page, name: string | RegExp) {
  await page.getByRole('button', { name }).focus();
  await page.keyboard.press('Enter');
  await settled(page);
}

journey('What opens within a page has the focus, and its button gets it back', async () => {
  const page = await openApp({ path: '/open/first-steps' });
  await signIn(page, 'jo');
  await page.getByRole('button', { name: /account set-up/ }).waitFor();
  await enter(page, /account set-up/);
  // Simulates a slow phone, which may need longer to draw than a press counts.
  await page
    .locator('main')
    .last()
    .evaluate(main =>
      main.addEventListener(
        'click',
        () => {
          for (const end = performance.now() + 250; performance.now() < end; );
        },
        { capture: true },
      ),
    );
  const openings = [
    ['Change: Mailing address', 'Street address'],
    ['Change: Mobile', 'New mobile number'],
  ] as const;
  for (const [button, field] of openings) {
    await enter(page, button);
    assert.equal(await focused(page), field);
    await enter(page, 'Cancel');
    assert.equal(await focused(page), button);
  }

  await page.getByRole('tab', { name: 'Account' }).click();
  const settings = page.getByRole('tab', { name: 'Settings' });
  await settings.focus();
  await page.keyboard.press('Enter');
  await settled(page);
  assert.equal(await focused(page), 'Settings');
});

journey('Enter leads through a form, and each try to send it to what is missing', async () => {
  const page = await openApp({ path: '/open/SupportScreen-navreimagined' });
  await signIn(page, 'ada');
  await page.getByText('Report a problem').click();
  await page.getByRole('radiogroup', { name: 'What went wrong?' }).waitFor();
  const other = page.getByRole('radio', { name: 'Something else' });
  await enter(page, 'Send report');
  assert.equal(
    await page
      .getByRole('radio')
      .first()
      .evaluate(first => first === document.activeElement),
    true,
  );
  await other.focus();
  await page.keyboard.press('Space');
  for (const _try of [1, 2]) {
    await enter(page, 'Send report');
    assert.equal(await focused(page), 'What is it?');
  }
  await page.keyboard.type('The map');
  await page.keyboard.press('Enter');
  assert.equal(await focused(page), 'In your words (optional)');
});

journey('Enter presses the main button after the last field', async () => {
  const page = await openApp();
  await page.getByText('Create an account').click();
  await page.getByText('For me, a member').click();
  await page.getByRole('textbox', { name: 'Last name' }).focus();
  const passed = [];
  for (let presses = 0; presses < 3; presses++) {
    await page.keyboard.press('Enter');
    await page.waitForTimeout(100);
    passed.push(await focused(page));
  }
  assert.deepEqual(passed, ['Date of birth', 'ZIP code', 'Member ID']);
});
