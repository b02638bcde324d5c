import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey('Ivo sets up his account from the home, and says no to paper and yes to text messages', async () => {
  const page = await signedIn('ivo');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const pageIs = async (name: string | RegExp) => {
    await page.getByRole('heading', { name }).waitFor();
    await settled(page);
    await checkAccessibility(page);
  };
  const agree = async () => {
    await page.getByRole('checkbox', { name: /I have read this/ }).click();
    await press('Agree and save');
  };
  await page.getByRole('dialog').getByRole('button', { name: 'Set up my account' }).click();
  await pageIs('How we reach you');
  await press('Continue');
  await pageIs('Letters in the app, or on paper?');
  await page.getByRole('switch', { name: /Paperless/ }).click();
  await press('Save and continue');
  await pageIs('Consent for your plan');
  await agree();

  await pageIs('What may we send you?');
  await page.getByRole('checkbox', { name: /Text messages/ }).click();
  await press('Confirm your mobile number');
  await pageIs('Is (202) 555-0110 your number?');
  await press('Continue');
  await page.getByLabel('6-digit code').waitFor();
  await page.keyboard.type('123456');
  await press('Continue');
  await page.getByText('(202) 555-0110 is confirmed. Thank you.').waitFor();
  await press('Save and continue');
  await agree();
  await pageIs('Your account is set up');
});
