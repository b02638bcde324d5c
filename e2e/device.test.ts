import { loadedAnew, openApp, settled, signIn } from './app';
import { journey } from './journey';

journey('Ada lets her device keep her sign-in, and takes it back', async () => {
  const page = await openApp();
  const showFace = (answer: string) =>
    page.evaluate(
      sensor => sessionStorage.setItem('sensor', sensor),
      JSON.stringify({ state: 'READY', hasFaceId: true, answer }),
    );
  const press = (name: string) => page.getByRole('button', { name }).last().click();
  const signOut = async () => {
    await press('Menu');
    // Otherwise, the app that the browser loads anew would let her in at once.
    await showFace('USER CANCEL');
    const isLoadedAnew = loadedAnew(page);
    await press('Sign out');
    await isLoadedAnew;
    await page.getByRole('button', { name: 'Use Face ID' }).waitFor();
    await settled(page);
  };
  await showFace('AUTHENTICATED');
  await page.reload();

  await page.getByRole('checkbox', { name: 'Use Face ID next time' }).click();
  await signIn(page, 'ada');
  await press('Agree');
  await signOut();

  await showFace('AUTHENTICATED');
  await press('Use Face ID');
  await press('Menu');
  await page.reload();
  await signOut();

  const isForgotten = loadedAnew(page);
  await press('Forget me on this device');
  await isForgotten;
  await page.getByRole('checkbox', { name: 'Use Face ID next time', checked: false }).waitFor();
  await signIn(page, 'carl');
  await press('Menu');
});
