import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey('From five questions to a doctor who suits, and to a visit with them', async () => {
  const page = await signedIn('ada');
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();
  const see = async (text: string) => {
    await page.getByText(text, { exact: true }).waitFor();
    await settled(page);
    await checkAccessibility(page);
  };
  await page.getByRole('tab', { name: 'Find care' }).click();
  await press('Start');
  await page.getByRole('radio', { name: 'A specialist' }).click();
  for (let question = 1; question <= 5; question++) {
    await page.getByText(`Question ${question} of 5`).waitFor();
    await press('Next');
  }
  // Over the matches, and only once.
  await page.getByRole('dialog', { name: 'App Feedback' }).waitFor();
  await press('No');
  await see('Your 3 best matches');
  await press('See All Matches');
  await press(/^Book a visit, /);
  await see('What is the visit for?');
  await page.getByRole('combobox', { name: /^Kind of visit/ }).click();
  await page.getByRole('radio', { name: 'Follow-up' }).click();
  await press('Continue');
  await see('When can you come?');
  await press(/^Continue with/);
  await page.getByText('How can the office reach you?').waitFor();
  await press('Continue');
  await see('Check before you book');
  await press(/^Book .+ at/);
  await see('Your visit is booked');
  await press('Done');
  await page.getByText('All matches').waitFor();
});
