import assert from 'node:assert/strict';
import { checkAccessibility } from './accessibility';
import { openApp, settled, signIn } from './app';
import { journey } from './journey';

journey('Dina chooses a plan, changes to another and agrees to its terms', async () => {
  const page = await openApp();
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await signIn(page, 'dina');
  await page.getByRole('heading', { name: 'Which plan would you like to open?' }).waitFor();
  await settled(page);
  await checkAccessibility(page);

  await press(/Rosa Sample/);
  await page.getByRole('heading', { name: 'Accept the invitation' }).waitFor();
  await checkAccessibility(page);
  await press('Not now');

  await press(/Sample Retiree Plan Member/);
  await page.getByRole('heading', { name: 'Hello, Dina' }).waitFor();
  // The choice of plans is open below, and has no header of its own.
  await page.getByRole('link', { name: 'Claims' }).click();
  await page.getByRole('heading', { name: 'Claims', level: 1 }).waitFor();
  await settled(page);
  assert.equal(await page.evaluate(() => document.activeElement?.textContent), 'Claims');
  await press('Back');
  await press('Menu');
  await press('Change plan or person');
  await press(/Sample Group PPO Member/);
  await page.getByRole('heading', { name: 'Terms of use' }).waitFor();
  await checkAccessibility(page);
  await page.getByRole('checkbox').click();
  await page.getByText('If we change these terms').hover();
  await page.mouse.wheel(0, 2000);
  await press(/^Agree/);
  await page.getByRole('heading', { name: 'Hello, Dina' }).waitFor();
});
