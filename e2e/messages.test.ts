import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey('Ada asks about a claim and reads the answer', async () => {
  const page = await signedIn('ada');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  await page.getByRole('link', { name: 'Claims' }).first().click();
  await page
    .getByRole('link', { name: /Calvera Imaging Center.*Denied/ })
    .first()
    .click();
  await page.getByRole('dialog', { name: 'App Feedback' }).waitFor();
  await press('No');
  await press('Ask a question');
  await page.getByRole('combobox', { name: 'What is it about?, Claim Status' }).waitFor();
  await settled(page);
  await checkAccessibility(page);

  await press('Continue');
  await page.getByLabel('Subject').fill('My scan');
  await page.getByLabel('Your message').fill('Which part do I owe?');
  await press('Done');
  await press('Send');
  await page.getByText('We have your message. The answer comes here.').waitFor();
  await press('OK');
  await page.getByRole('link', { name: /My scan/ }).waitFor();
  await settled(page);
  await checkAccessibility(page);

  // The plan takes 20 seconds.
  await page.waitForTimeout(21_000);
  await page.getByRole('link', { name: /My scan/ }).click();
  await page.getByText(/^Thank you for writing\. Which part of this claim/).waitFor();
  await settled(page);
  await checkAccessibility(page);
});
