import assert from 'node:assert/strict';
import { checkAccessibility } from './accessibility';
import { openApp, settled, signedIn, signIn } from './app';
import { journey } from './journey';

journey('Ada asks about a claim and reads the answer', async () => {
  const page = await signedIn('ada');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await page.getByRole('link', { name: 'Claims' }).first().click();
  await page
    .getByRole('link', { name: /Calvera Imaging Center.*Denied/ })
    .first()
    .click();
  await press('Ask a question');
  await page.getByRole('combobox', { name: 'What is it about?, Claim Status' }).waitFor();
  await settled(page);
  await checkAccessibility(page);

  await press('Write your message');
  await page.getByLabel('Subject').fill('My scan');
  await page.getByLabel('Your message').fill('Which part do I owe?');
  await press('Check your message');
  await press('Send');
  await page.getByText('We have your message. Look for the answer in your inbox.').waitFor();
  await press('OK');
  await page.getByRole('link', { name: /My scan/ }).waitFor();
  await settled(page);
  await checkAccessibility(page);

  // The plan takes 20 seconds to answer.
  await page.waitForTimeout(21_000);
  await page.getByRole('link', { name: /My scan/ }).click();
  await page.getByText(/^Thank you for writing\. Which part of this claim/).waitFor();
  await settled(page);
  await checkAccessibility(page);
});

journey('Ada sends a document from the older message centre', async () => {
  const page = await openApp({ path: '/open/messageCenter-frog' });
  await signIn(page, 'ada');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await press('Compose');
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'Billing and Payments' }).click();
  await page.getByLabel('Subject').fill('A bill');
  await page.getByLabel('Your message').fill('Is this right?');
  await page.getByRole('link', { name: 'Photos and documents' }).click();

  const choosing = page.waitForEvent('filechooser');
  // Safari only lets it open right after the press, and so without loading anything.
  await page.context().setOffline(true);
  await page.getByRole('link', { name: 'Attach a document' }).click();
  const chooser = await choosing;
  await page.context().setOffline(false);
  await chooser.setFiles({ name: 'bill.pdf', mimeType: 'application/pdf', buffer: Buffer.from('bill') });
  await press('Attach to the message');
  await press('Send');
  await page.getByText('Your message is sent').waitFor();
  await press('OK');
  await page.getByRole('link', { name: /^A bill/ }).click();
  await page.getByText('bill.pdf').waitFor();
  await settled(page);
  await checkAccessibility(page);

  await press('Reply');
  await page.getByLabel('Your message').fill('The second page is missing.');
  await press('Send');
  await page.getByText('Your reply is sent').waitFor();
  await press('OK');
  await page.getByText('The second page is missing.').waitFor();
});

journey('Turning a tablet takes neither the letter from Ada nor what she looks for', async () => {
  const page = await signedIn('ada', { size: 'tablet' });
  const lie = () => page.setViewportSize({ width: 1180, height: 820 });
  const stand = () => page.setViewportSize({ width: 820, height: 1180 });
  await lie();
  await page.getByRole('tab', { name: 'Messages' }).click();
  const search = page.getByPlaceholder('Search messages');
  await search.fill('MRI');
  await stand();
  assert.equal(await search.inputValue(), 'MRI');
  assert.ok(await search.evaluate(field => field === document.activeElement));
  // As if a keyboard had opened on the screen.
  await page.setViewportSize({ width: 820, height: 600 });
  assert.ok(await search.evaluate(field => field === document.activeElement));

  await lie();
  await search.fill('');
  await page.getByRole('link', { name: /Why was my MRI not paid/ }).click();
  await page.getByRole('button', { name: 'Filter' }).click();
  const unread = page.getByRole('checkbox', { name: 'Unread' });
  await unread.click();
  await stand();
  assert.ok(await unread.isChecked());
  await lie();
  await page.getByRole('button', { name: 'Close' }).click();

  // The options of a letter open near the button.
  const options = page.getByRole('button', { name: /^Options/ }).first();
  await options.click();
  const [asked, opened] = [
    await options.boundingBox(),
    await page.getByRole('dialog').locator('h2').boundingBox(),
  ];
  assert.ok(asked && opened && Math.hypot(asked.x - opened.x, asked.y - opened.y) < 300);
  await page.getByRole('button', { name: 'Close' }).click();
  await stand();
  await page.getByRole('heading', { name: /Why was my MRI not paid/, level: 1 }).waitFor();
});
