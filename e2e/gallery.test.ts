import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { closeGallery, openGallery } from './gallery';

after(closeGallery);

type Role = Parameters<Page['getByRole']>[0];
type State = Parameters<Page['getByRole']>[1];

/** From the focused element, by these keys, to the element that has or contains the focus afterwards. */
type Way = [from: Role, name: string | RegExp, keys: string, to: Role, then: State];

const WAYS: Record<string, Way[]> = {
  forms: [
    ['combobox', /^Use it for/, 'Space ArrowDown Enter', 'combobox', { name: 'Use it for, Texts' }],
    ['radio', /^All of it/, 'ArrowDown', 'radio', { name: 'Another amount', checked: true }],
    ['checkbox', 'Dental', 'Space', 'checkbox', { name: 'Dental', checked: true }],
    ['switch', /^Notificaciones/, 'Space', 'switch', { checked: false }],
    ['link', 'Read the terms', 'Enter', 'dialog', { name: 'Terms' }],
    ['button', 'OK', 'Enter', 'link', { name: 'Read the terms' }],
  ],
  filters: [
    ['combobox', /^Benefit/, 'M ArrowDown ArrowDown Enter', 'dialog', { name: 'MRI of the heart' }],
    ['button', 'OK', 'Enter', 'combobox', { name: /^Benefit/ }],
    ['button', 'Remove Ada', 'Enter', 'button', { name: 'Older panel' }],
    ['button', 'Filter and sort', 'Enter', 'dialog', { name: 'Filter and sort' }],
    ['radio', 'Service Date', 'ArrowDown', 'radio', { name: 'Type of Service', checked: true }],
    ['checkbox', '2025', 'Space', 'checkbox', { name: '2025', checked: true }],
    ['button', 'Apply', 'Escape', 'button', { name: 'Filter and sort' }],
  ],
  lists: [
    ['tab', 'Whole family', 'ArrowLeft Space', 'tab', { name: /^Ben/, selected: true }],
    ['tab', 'In-network', 'ArrowRight Enter', 'tab', { name: 'Fuera de la red', selected: true }],
    ['button', '2. Contrast agent', 'Enter', 'button', { name: '2. Contrast agent', expanded: true }],
    ['button', 'Page 2 of 8', 'Space', 'button', { name: 'Page 2 of 8' }],
    ['link', 'Help and resources', 'Tab', 'link', { name: /^Send me a new card/ }],
  ],
  messages: [
    ['button', 'More about Deductible', 'Enter', 'dialog', { name: 'Deductible' }],
    ['button', 'Close', 'Escape', 'button', { name: 'More about Deductible' }],
    ['button', 'Ayuda', 'Space', 'dialog', { name: 'Do you need help?' }],
    ['button', 'Call now', 'Enter', 'dialog', { name: '1-800-555-0100' }],
  ],
  steps: [
    ['radio', 'Good', 'ArrowDown', 'radio', { name: 'Fair', checked: true }],
    ['button', 'Continue', 'Enter', 'heading', { name: /^You don’t have to/, level: 1 }],
    ['button', 'Back', 'Enter', 'heading', { name: /^How would you rate/, level: 1 }],
  ],
  times: [
    ['button', /^Choose from a calendar/, 'Enter', 'radio', { name: 'Wednesday, December 9', checked: true }],
    ['radio', 'Wednesday, December 9', 'ArrowRight PageDown PageUp Space', 'button', { name: /calendar/ }],
    ['radio', '9:00 AM', 'ArrowDown ArrowDown', 'radio', { name: '1:00 PM', checked: true }],
    ['checkbox', '9:00 AM', 'Space Space', 'checkbox', { name: '9:00 AM', checked: false }],
  ],
};

for (const [tab, ways] of Object.entries(WAYS))
  test(`Whoever has only a keyboard can use what the gallery calls ${tab}`, async () => {
    const page = await openGallery(tab);
    for (const [from, name, keys, to, then] of ways) {
      const exact = typeof name === 'string';
      await page.getByRole(from, { name, exact }).last().focus();
      for (const key of keys.split(' ')) {
        await page.keyboard.press(key);
        // A window only handles keys once it has opened.
        await page.waitForTimeout(250);
      }
      const arrived = page.getByRole(to, { exact: true, ...then });
      await arrived.last().waitFor({ timeout: 3000 });
      const hasFocus = await arrived.evaluateAll(all =>
        all.some(one => one.contains(document.activeElement)),
      );
      const focused = await page.evaluate(() => document.activeElement?.outerHTML.slice(0, 300));
      assert.ok(hasFocus, `${from} ${name}, ${keys}: the focus is on ${focused}`);
    }
    await page.keyboard.press('Escape');
    await checkAccessibility(page);
    assert.deepEqual(await page.pageErrors(), []);
    await page.context().close();
  });

const CHOICES = {
  forms: [
    ['radio', 'Another amount'],
    ['checkbox', 'Dental'],
    ['switch', /^Notificaciones/],
  ],
  times: [['radio', 'Thursday, December 10']],
} satisfies Record<string, [Role, string | RegExp][]>;

for (const [tab, choices] of Object.entries(CHOICES))
  test(`Whoever has colours of their own sees what is chosen under ${tab}`, async () => {
    const page = await openGallery(tab, { forcedColors: 'active' });
    for (const [role, name] of choices) {
      const choice = page.getByRole(role, { name });
      const before = await choice.screenshot();
      await choice.click();
      assert.notDeepEqual(await choice.screenshot(), before, `${name} looks as before`);
    }
    await page.context().close();
  });

test('What is folded up on the screen is open on paper', async () => {
  const page = await openGallery('lists');
  const folded = page.getByText('Member ID', { exact: true });
  assert.equal(await folded.count(), 0);
  await page.evaluate(() => dispatchEvent(new Event('beforeprint')));
  await folded.waitFor();
  await page.evaluate(() => dispatchEvent(new Event('afterprint')));
  await folded.waitFor({ state: 'detached' });
});
