import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { settled, signedIn, signIn } from './app';
import { journey } from './journey';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

/** What the sandbox does with the next requests; without a fault it behaves well again. */
const order = (page: Page, operation: string, faults: object = {}) =>
  fetch(new URL('/sandbox/misbehave', page.url()), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ operation, ...faults }),
  });

async function review(page: Page, amount: string) {
  await press(page, 'Pay now');
  await press(page, 'Pay now');
  await page.getByRole('radio', { name: 'Another amount' }).click();
  await page.getByLabel('Amount in dollars').fill(amount);
  await press(page, 'Review payment');
  await page.getByRole('heading', { name: 'Check before you pay' }).waitFor();
}

/** How often the plan has taken this sum. */
async function countPaid(page: Page, amount: string) {
  await press(page, /^See all/);
  await page.getByRole('tab', { name: 'Bills' }).waitFor();
  await settled(page);
  return page.getByText(amount, { exact: true }).filter({ visible: true }).count();
}

journey('Emil presses twice, no answer comes, he starts again, and has paid once', async () => {
  const page = await signedIn('emil');
  await review(page, '64.90');
  await settled(page);
  await checkAccessibility(page);
  await order(page, 'getQuickPayConfirmation', { done: true, status: 503, once: true });
  await order(page, 'paymentHistory', { status: 500 });
  await page.getByRole('button', { name: 'Pay $64.90 today' }).dblclick();
  await page.getByText('Please don’t pay again').waitFor();
  await settled(page);
  await checkAccessibility(page);

  await page.reload();
  await signIn(page, 'emil');
  await press(page, 'Pay now');
  await page.getByText(/^We’re still checking whether your last payment arrived/).waitFor();
  assert.equal(await page.getByRole('button', { name: 'Pay now' }).count(), 0);
  await order(page, 'paymentHistory');
  await page.getByRole('button', { name: 'Pay now' }).waitFor();
  await page.getByRole('heading', { name: '$100.00 to pay' }).waitFor();
  assert.equal(await countPaid(page, '$64.90'), 1);
});

journey('Emil pays the same bill in two tabs, and has paid once', async () => {
  const page = await signedIn('emil');
  const other = await page.context().newPage();
  await other.goto(page.url());
  await signIn(other, 'emil');
  for (const tab of [page, other]) await review(tab, '30.00');
  for (const tab of [page, other]) {
    await press(tab, 'Pay $30.00 today');
    await tab.getByRole('heading', { name: 'Your payment arrived' }).waitFor();
  }
  await press(other, 'Back to payments');
  assert.equal(await countPaid(other, '$30.00'), 1);
});
