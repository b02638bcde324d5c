import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

const pressIn = (page: Page) => (role: 'link' | 'button' | 'tab' | 'radio', name: string | RegExp) =>
  page.getByRole(role, { name }).first().click();

async function openRewards(page: Page) {
  const press = pressIn(page);
  await press('link', 'My care');
  await press('tab', 'Health');
  await press('link', /^Rewards/);
}

for (const size of ['phone', 'tablet'] as const)
  journey(`Ada looks for more points (${size})`, async () => {
    const page = await signedIn('ada', { size });
    const press = pressIn(page);
    await openRewards(page);
    await page.getByText('Earn 3,500 more points').waitFor();
    await settled(page);
    await checkAccessibility(page);
    await press('button', 'See all');
    await press('button', /^Have a check-up/);
    await page.getByRole('button', { name: 'Find a doctor' }).waitFor();
    await checkAccessibility(page);

    await page.getByRole('combobox').click();
    await press('radio', 'Fewest points');
    const first = page.getByRole('listitem').first();
    await first.getByText('Check your blood pressure at home').waitFor();
    await press('button', 'Back');
    await page.getByText('Earn 3,500 more points').waitFor();
  });

journey('Ada puts her rewards on her gift card, and finds them among what was redeemed', async () => {
  const page = await signedIn('ada');
  const press = pressIn(page);
  await openRewards(page);
  await press('button', 'Put it on your gift card');
  await page.getByText('12 Harbor Street').waitFor();
  await checkAccessibility(page);
  await press('button', 'Put $25.00 on the card');
  await page.getByText('Your rewards are going on your card').waitFor();
  await checkAccessibility(page);
  await press('button', 'Back to rewards');
  await press('button', 'View all rewards');
  await press('tab', 'Earned');
  await page.getByText('Activities that earned something: 6').waitFor();
  await checkAccessibility(page);
  await press('tab', 'Redeemed');
  assert.equal(await page.getByText('Amount: $25.00').count(), 2);
});

journey('Ivo joins the rewards program', async () => {
  const page = await signedIn('ivo');
  const press = pressIn(page);
  await press('button', 'Not right now');
  await openRewards(page);
  await press('button', 'Join rewards');
  await page.getByRole('checkbox').click();
  await checkAccessibility(page);
  await press('button', 'Start earning');
  await page.getByText('You’re in!').waitFor();
  await checkAccessibility(page);
  await press('button', 'Skip the tips');
  await page.getByText('Earn 3,000 more points').waitFor();
  assert.equal(await page.getByRole('button', { name: 'Join rewards' }).count(), 0);
});
