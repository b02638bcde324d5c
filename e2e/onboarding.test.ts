import { checkAccessibility } from './accessibility';
import { openApp, settled, signIn } from './app';
import { journey } from './journey';

journey('Ivo follows a letter to his first steps, says how he is, and finds that done at home', async () => {
  const page = await openApp({ path: '/open/first-steps' });
  await signIn(page, 'ivo');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await page.getByText('About 12 minutes').waitFor();
  await settled(page);
  await checkAccessibility(page);
  await page.getByRole('button', { name: /^Tell us about your health/ }).click();
  await press('Start with my health');

  await page.getByRole('radio', { name: 'Poor' }).click();
  await page.getByRole('link', { name: '1-800-555-0140' }).waitFor();
  await checkAccessibility(page);
  await press('Continue');
  await page.getByRole('checkbox', { name: 'Sleep better' }).click();
  await checkAccessibility(page);
  await press('Continue');
  await page.getByText('Ten minutes on our website').waitFor();
  await checkAccessibility(page);
  await press('Not now');

  await page.getByRole('heading', { name: 'Videos made for you' }).waitFor();
  await settled(page);
  await checkAccessibility(page);
  await press('Back to home');
  await page.getByRole('heading', { name: /^Hello, / }).waitFor();
  await page.getByText('Done', { exact: true }).waitFor();
});
