import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { checkAccessibility } from './accessibility';
import { askSandbox, loadedAnew, openApp, settled, signedIn, signIn, takeClock } from './app';
import { journey } from './journey';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const openMenu = (page: Page) => press(page, /^Men[uú]$/);
const arrival = (page: Page) => page.getByRole('button', { name: /^Men[uú]$/ }).waitFor();

/** What a member sees after sign-in, and which requests the app has sent for it. */
async function enter(page: Page, member: string, plan?: string) {
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
  await settled(page);
  await askSandbox('reset', {});
  await signIn(page, member);
  if (plan) await press(page, plan);
  await arrival(page);
  await settled(page);
  const requests: { operation: string }[] = await askSandbox('requests');
  return {
    shown: await page.locator('body').innerText(),
    asked: requests.map(({ operation }) => operation).sort(),
  };
}

async function changePlan(page: Page, plan: string) {
  await openMenu(page);
  await press(page, 'Change plan or person');
  await press(page, plan);
  await page.getByText(plan).first().waitFor();
  await arrival(page);
}

async function readSpanish(page: Page) {
  await openMenu(page);
  await press(page, 'Settings');
  await page.getByRole('radio', { name: 'Español' }).click();
  await page.getByRole('button', { name: 'Menú' }).waitFor();
}

async function leave(page: Page) {
  await openMenu(page);
  // Otherwise, browsers would show the next person what is left of the page.
  const isLoadedAnew = loadedAnew(page);
  await press(page, /Sign out|Cerrar sesión/);
  await isLoadedAnew;
}

journey('The tenth session of a run is like the first', async () => {
  const page = await openApp();
  const first = await enter(page, 'ada');
  await leave(page);
  const others = [
    ['dina', 'Sample Retiree Plan'],
    ['emil'],
    ['hope', 'Pellar Básico'],
    ['fay'],
    ['dina', 'Sample Retiree Plan'],
    ['ada'],
    ['emil'],
    ['ada'],
  ] as const;
  for (const [member, plan] of others) {
    await enter(page, member, plan);
    if (member === 'dina') await changePlan(page, 'Sample Dental');
    if (member !== 'hope') await readSpanish(page);
    await leave(page);
    // The chosen language survives the session.
    if (member !== 'hope') await press(page, 'English');
  }
  // The home is drawn anew at midnight, but nobody has used it.
  await takeClock(page, new Date(new Date().setHours(0, -5, 0, 0)));
  assert.deepEqual(await enter(page, 'ada'), first);

  const notice = page.getByText('Session Expired');
  await page.clock.fastForward(14 * 60_000);
  assert.equal(await notice.count(), 0);
  // What is still on its way after one jump of the clock would be too late after the next.
  await settled(page);
  // A print preview of the member's page would otherwise stay open.
  const isLoadedAnew = loadedAnew(page);
  await page.clock.fastForward(60_000);
  await isLoadedAnew;
  await page.getByRole('dialog', { name: 'Session Expired' }).waitFor();
  await checkAccessibility(page);
  await press(page, 'OK');
  await page.getByRole('button', { name: 'Sign in' }).waitFor();
});

journey('A minute before a session ends, all its tabs say so, and one press goes on in all', async () => {
  const first = await signedIn('ada');
  const second = await first.context().newPage();
  await second.goto(first.url());
  await signIn(second, 'ada');
  await arrival(second);
  await second.waitForLoadState('networkidle');
  const tabs = [first, second];
  // It is the clock of both.
  await takeClock(first);
  const pass = (time: number) => first.clock.fastForward(time);
  const question = (tab: Page) => tab.getByRole('dialog', { name: 'Are you still there?' });

  await pass(14 * 60_000);
  for (const tab of tabs) await question(tab).waitFor();
  // Nobody has moved the focus: the question has taken it.
  await pass(5000);
  await checkAccessibility(second);
  await press(second, 'I’m still here');
  for (const tab of tabs) await question(tab).waitFor({ state: 'detached' });
  // The app looks at the clock once a second, and has to notice the press before the next jump.
  await second.waitForTimeout(1000);
  await pass(13 * 60_000);
  for (const tab of tabs) assert.equal(await question(tab).count(), 0);
  await pass(90_000);
  for (const tab of tabs) await question(tab).waitFor();
});
