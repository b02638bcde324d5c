import { openApp, signIn } from './app';
import { journey } from './journey';

journey('Ada lets her device keep her sign-in, and takes it back', async () => {
  const page = await openApp();
  await page.evaluate(() => sessionStorage.setItem('sensor', '{"state": "READY", "hasFaceId": true}'));
  await page.reload();
  const press = (name: string) => page.getByRole('button', { name }).last().click();

  await page.getByRole('checkbox', { name: 'Remember my user ID' }).click();
  await page.getByRole('checkbox', { name: 'Use Face ID next time' }).click();
  await signIn(page, 'ada');
  await press('Agree');
  await press('Menu');
  await press('Sign out');

  await page.getByText('ad*').waitFor();
  await press('Use Face ID');
  await press('Menu');
  await page.reload();
  await press('Menu');
  await press('Sign out');

  await press('Forget me on this device');
  await page.getByRole('checkbox', { name: 'Use Face ID next time', checked: false }).waitFor();
  await page.reload();
  await signIn(page, 'carl');
  await press('Menu');
});
