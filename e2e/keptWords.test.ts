import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openApp, signIn } from './app';
import { journey } from './journey';

interface Form {
  name: string;
  path: string;
  /** Without one, nobody has signed in. */
  member?: string;
  /** The presses that lead to the form. */
  way: readonly (string | RegExp)[];
  field: string;
  text: string;
  /** A field on the same page that must never be stored. */
  secret?: string;
  /** Closes the tab and goes on in another one, instead of loading it anew. */
  inNextTab?: true;
}

const forms: readonly Form[] = [
  {
    name: 'a new email address',
    member: 'ada',
    path: '/open/contact-details',
    way: ['Change: Email'],
    field: 'New email address',
    text: 'ada.new@example.com',
  },
  {
    name: 'an invitation',
    member: 'ada',
    path: '/open/caregivers',
    way: ['Invite a caregiver'],
    field: 'First name',
    text: 'Walter',
    inNextTab: true,
  },
  {
    name: 'a problem report',
    member: 'ada',
    path: '/open/SupportScreen-navreimagined',
    way: ['Report a problem'],
    field: 'In your words (optional)',
    text: 'The map is empty',
  },
  {
    name: 'a bank account',
    member: 'ada',
    path: '/open/Payments',
    way: ['Pay now instead', 'Add a card or bank account', 'Bank account'],
    field: 'Name on the account',
    text: 'Ada Sample',
    secret: 'Account number',
  },
  {
    name: 'a new account',
    path: '/',
    way: ['Create an account', 'For me, a member'],
    field: 'First name',
    text: 'Nia',
  },
];

async function open(page: Page, { member, way, field }: Form) {
  if (member) await signIn(page, member);
  for (const step of way)
    await page
      .getByRole('button', { name: step })
      .or(page.getByText(step, { exact: true }))
      .first()
      .click();
  return page.getByRole('textbox', { name: field, exact: true });
}

/** Fails if the browser asks first: while its question is open, the page can't end the session. */
async function leaveForNextTab(page: Page) {
  const next = await page.context().newPage();
  const closing = page.waitForEvent('close');
  await page.close({ runBeforeUnload: true });
  await closing;
  return next;
}

const isWritten = (page: Page, words: string) =>
  page.waitForFunction(
    text =>
      [...document.querySelectorAll('input, textarea')].some(
        field => (field as HTMLInputElement).value === text,
      ),
    words,
  );

for (const form of forms)
  journey(`Words written into ${form.name} wait for their writer`, async () => {
    let page = await openApp({ path: form.path });
    const { href } = new URL(form.path, page.url());
    const field = await open(page, form);
    await field.fill(form.text);
    if (form.secret) await page.getByRole('textbox', { name: form.secret }).fill('12345678');
    // About as long as it takes somebody to open their mail.
    await page.waitForTimeout(1000);
    if (form.inNextTab) page = await leaveForNextTab(page);
    else page.once('dialog', dialog => void dialog.accept());
    // Uses the same link, because the address has changed to that of the page.
    await page.goto(href);
    await open(page, form);
    await isWritten(page, form.text);
    if (form.secret) assert.equal(await page.getByRole('textbox', { name: form.secret }).inputValue(), '');
  });

journey('A sign-out keeps what a member was writing, and their next sign-in leads back to it', async () => {
  const form = forms.find(({ name }) => name === 'a problem report') as Form;
  const page = await openApp({ path: form.path });
  await (await open(page, form)).fill(form.text);
  await page.getByRole('button', { name: 'Menu' }).last().click();
  await page.getByRole('button', { name: 'Sign out' }).last().click();
  await signIn(page, 'ada');
  await page.getByRole('button', { name: 'Keep writing' }).click();
  await isWritten(page, form.text);
});
