import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey('Ada chooses another doctor, and lets her sister see her plan', async () => {
  const page = await signedIn('ada');
  await page.getByRole('link', { name: 'My care' }).click();
  await page.getByRole('link', { name: /^Care team/ }).click();
  await page.getByRole('heading', { name: 'Primary care doctor' }).waitFor();
  await settled(page);
  await checkAccessibility(page);

  await page.getByRole('button', { name: 'Change', exact: true }).click();
  await page
    .getByRole('button', { name: /^Choose as my doctor/ })
    .nth(1)
    .click();
  await page.getByRole('combobox', { name: /^Start date/ }).click();
  await page.getByRole('radio').last().click();
  await settled(page);
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'Confirm the change' }).click();
  await page.getByRole('dialog', { name: 'The new doctor is chosen' }).waitFor();
  await settled(page);
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'OK', exact: true }).click();

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('link', { name: /^Caregivers/ }).click();
  await page.getByRole('button', { name: 'Invite a caregiver' }).click();
  for (const [label, text] of [
    ['First name', 'Nina'],
    ['Last name', 'Hale'],
    ['Email', 'nina@example.com'],
    ['Phone', '5552010199'],
  ] as const)
    await page.getByLabel(label, { exact: true }).fill(text);
  await page.getByRole('combobox', { name: /^Relationship/ }).click();
  await page.getByRole('radio', { name: 'Sister' }).click();
  await page.getByRole('combobox', { name: /^Language/ }).click();
  await page.getByRole('radio', { name: 'English' }).click();
  await settled(page);
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('radio', { name: /^View/ }).click();
  await settled(page);
  await checkAccessibility(page);
  await page.getByRole('button', { name: 'Continue to the terms' }).click();
  await page.getByText('What this app is for').hover();
  // The terms load in parts, and can only be accepted after scrolling to their end.
  await settled(page);
  await page.mouse.wheel(0, 5000);
  await settled(page);
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Agree', exact: true }).click();
  await page.getByRole('heading', { name: 'Nina is invited' }).waitFor();
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByText('Nina Hale').waitFor();
});
