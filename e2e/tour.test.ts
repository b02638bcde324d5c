import { checkAccessibility } from './accessibility';
import { settled, signedIn, signIn } from './app';
import { journey } from './journey';

journey('Ivo gets to know his new plan, and what an MRI would cost him', async () => {
  const page = await signedIn('ivo');
  const press = (name: string) => page.getByRole('button', { name }).click();
  const look = async (heading: string) => {
    await page.getByRole('heading', { name: heading }).waitFor();
    await settled(page);
    await checkAccessibility(page);
  };
  const goOn = async (heading: string) => {
    await press('Continue');
    await look(heading);
  };
  const choose = async (field: string, entry: string) => {
    await page.getByRole('combobox', { name: field }).click();
    await page.getByRole('radio', { name: entry }).click();
  };

  const takeTour = async () => {
    await press('Not right now');
    await press('Explore your plan');
    await press('Take the tour');
  };

  await takeTour();
  await look('Your plan, in a video made for you');
  await goOn('What your plan includes');
  await goOn('Make the most of your plan');
  await goOn('What a visit costs you');
  await goOn('First you pay, then we share the cost');
  await choose('The care you need', 'MRI of the knee');
  await choose('You have already paid', 'My $800 deductible');
  await press('Calculate');
  await page.getByText('$137.20').waitFor();
  await settled(page);
  await checkAccessibility(page);

  // He continues tomorrow, where he stopped today.
  await page.reload();
  await signIn(page, 'ivo');
  await takeTour();
  await look('First you pay, then we share the cost');
  await goOn('Two ways to spend less');

  const end = page.getByRole('heading', { name: 'That’s your plan in brief' });
  while (!(await end.isVisible())) {
    await press('Continue');
    await settled(page);
    await checkAccessibility(page);
  }
  await press('Back to home');
  await page.getByRole('heading', { name: 'Hello, Ivo' }).waitFor();
});
