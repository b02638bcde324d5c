import assert from 'node:assert/strict';
import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey('Ada asks the assistant, pays her premium there and takes the conversation along', async () => {
  const page = await signedIn('ada');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  await press('Menu');
  await press('Support');
  await page.getByRole('link', { name: 'Virtual assistant' }).click();
  const field = page.getByLabel('Ask a question');
  await page
    .getByText(/what can I do for you/)
    .first()
    .waitFor();
  await field.fill('how much is left of my deductble?');
  await field.press('Enter');
  await page
    .getByText(/Paid so far: \$[\d,]+ of \$1,500/)
    .first()
    .waitFor();
  await settled(page);
  await checkAccessibility(page);
  const paper = (await page.pdf()).toString('latin1');
  assert.equal(paper.match(/\/Type\s*\/Page\b/g)?.length, 1);

  // The field still has the focus.
  await page.keyboard.type('pay my bill');
  await page.keyboard.press('Enter');
  await press('Submit');
  await page.getByLabel('Name on the card').fill('Ada Sample');
  await page.getByLabel('Card number').fill('4111111111111111');
  await page.getByLabel('Expires (MM/YY)').fill('1230');
  await page.getByLabel('Security code', { exact: true }).fill('123');
  await press('Submit');
  await press('Pay $412.50');
  await page
    .getByText(/Your confirmation number is/)
    .first()
    .waitFor();
  await settled(page);
  await checkAccessibility(page);

  await field.fill('what does my plan cover?');
  await field.press('Enter');
  await page.getByText('your benefits', { exact: true }).last().click();
  await page.getByRole('heading', { name: 'Your plan year' }).waitFor();
  // Leaves the conversation, which is still open below this page.
  await page.getByRole('tab', { name: 'Home', exact: true }).last().click();
  await press('Yes');
  await page.getByLabel('ChatTranscript').waitFor();
  await press('Back');
  await page.getByRole('heading', { name: 'Hello, Ada' }).waitFor();
});
