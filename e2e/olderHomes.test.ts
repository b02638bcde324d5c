import { checkAccessibility } from './accessibility';
import { openApp, settled, signedIn, signIn } from './app';
import { journey } from './journey';

journey('A link shows Ada the home whose shortcuts she arranges herself', async () => {
  const page = await openApp({ path: '/open/home-frog' });
  await signIn(page, 'ada');
  await page.getByRole('button', { name: 'Manage shortcuts' }).click();
  await page.getByRole('checkbox', { name: 'Benefits' }).uncheck();
  await page.getByRole('checkbox', { name: 'Care team' }).check();
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('link', { name: 'Care team' }).waitFor();
  await settled(page);
  await checkAccessibility(page);
});

journey('A link shows Ada the second brand’s home', async () => {
  const page = await openApp({ path: '/open/home-digital' });
  await signIn(page, 'ada');
  await page.getByRole('link', { name: 'Help' }).waitFor();
  await settled(page);
  await checkAccessibility(page);
});

journey('Emil sees what his care plan says before he opens a page', async () => {
  const page = await signedIn('emil');
  await page.getByRole('tab', { name: 'My health' }).click();
  const panel = page.getByRole('dialog', { name: 'My health' });
  await panel.getByRole('button', { name: 'Find a doctor' }).waitFor();
  await checkAccessibility(page);
  await panel.getByRole('link', { name: 'Care team' }).click();
  await panel.waitFor({ state: 'detached' });
});
