import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { askSandbox, openApp, settled, signIn } from './app';
import { journey } from './journey';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

/** What the sandbox does with the next requests. Without faults, it behaves normally again. */
const order = (operation: string, faults: object = {}) => askSandbox('misbehave', { operation, ...faults });

async function review(page: Page, amount: string) {
  await press(page, 'Pay now instead');
  await page.getByRole('radio', { name: 'Another amount' }).click();
  await page.getByLabel('Amount in dollars').fill(amount);
  await press(page, 'Review payment');
  await page.getByRole('heading', { name: 'Check before you pay' }).waitFor();
}

const LINK = '/open/Payments';

async function openPayments(size: 'phone' | 'tablet' = 'phone') {
  const page = await openApp({ path: LINK, size });
  await signIn(page, 'ada');
  return page;
}

/** How often the plan has taken this amount. */
async function countPaid(page: Page, amount: string) {
  await press(page, /^See all/);
  await page.getByRole('tab', { name: 'Bills' }).waitFor();
  await settled(page);
  return page.getByText(amount, { exact: true }).filter({ visible: true }).count();
}

journey('Ada closes the help with a tap where the button to pay is, and pays nothing', async () => {
  const page = await openPayments('tablet');
  await review(page, '64.90');
  const pay = page.getByRole('button', { name: 'Pay $64.90 today' });
  const { x = 0, y = 0 } = (await pay.boundingBox()) ?? {};
  await press(page, 'Do you need help?');
  const help = page.locator('[aria-modal=true]');
  await help.waitFor();
  // So soon after it has opened, a tap could be the second of two.
  await page.waitForTimeout(1000);
  await page.touchscreen.tap(x + 10, y + 10);
  await help.waitFor({ state: 'detached' });
  await settled(page);
  assert.equal(await pay.isVisible(), true);
});

journey('Ada presses twice, no answer comes, she starts again, and has paid once', async () => {
  const page = await openPayments();
  await review(page, '64.90');
  await settled(page);
  await checkAccessibility(page);
  await order('getQuickPayConfirmation', { done: true, status: 503, once: true });
  await order('paymentHistory', { status: 500 });
  await page.getByRole('button', { name: 'Pay $64.90 today' }).dblclick();
  await page.getByText('Please don’t pay again').waitFor();
  await settled(page);
  await checkAccessibility(page);

  await page.goto(new URL(LINK, page.url()).href);
  await signIn(page, 'ada');
  await page.getByText(/^We’re still checking whether your last payment arrived/).waitFor();
  assert.equal(await page.getByRole('button', { name: 'Pay now instead' }).count(), 0);
  await order('paymentHistory');
  await page.getByRole('button', { name: 'Pay now instead' }).waitFor();
  await page.getByText('$347.60', { exact: true }).waitFor();
  assert.equal(await countPaid(page, '$64.90'), 1);
});

journey('Ada pays the same bill in two tabs, and has paid once', async () => {
  const page = await openPayments();
  const other = await page.context().newPage();
  await other.goto(new URL(LINK, page.url()).href);
  await signIn(other, 'ada');
  for (const tab of [page, other]) await review(tab, '30.00');
  for (const tab of [page, other]) {
    await press(tab, 'Pay $30.00 today');
    await tab.getByRole('heading', { name: 'Your payment arrived' }).waitFor();
  }
  await press(other, 'Back to payments');
  assert.equal(await countPaid(other, '$30.00'), 1);
});

journey('Emil pays what is due on the older platform, goes back and forward, and has paid once', async () => {
  const page = await openApp({ path: LINK });
  await signIn(page, 'emil');
  await press(page, 'Pay your premium');
  await press(page, 'Choose how to pay');
  await page.getByRole('radio', { name: /6789/ }).click();
  await settled(page);
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'Pay $164.90 today' }).last().dblclick();
  // Screen readers read the focused element.
  await page.locator('h1:focus', { hasText: 'Your payment arrived' }).waitFor();
  await page.goBack();
  await page.goForward();
  await page.getByRole('link', { name: 'Payment History' }).last().click();
  await page.getByRole('combobox', { name: /Sort by/ }).waitFor();
  await settled(page);
  const today = new Date().toLocaleDateString('en-US', { month: 'short', day: 'numeric', year: 'numeric' });
  assert.equal(await page.getByText(today, { exact: true }).count(), 1);
});
