import { settled, signedIn, type View } from '../e2e/app';
import { longestFrame, scroll } from './frames';

/** From the first letter of a search to a doctor on the map. The town has about five hundred of them. */
export async function measureFindCare(view: View) {
  const page = await signedIn('ada', view);
  await page.getByRole('tab', { name: 'Find care' }).click();
  await page.getByText('Common searches').waitFor();
  await settled(page);
  const field = page.getByPlaceholder('Doctor, place or symptom');
  await field.pressSequentially('mr');
  const typedAt = performance.now();
  await field.press('i');
  const procedure = page.getByText('MRI of the knee').last();
  await procedure.waitFor();
  const suggestedAt = performance.now();
  await procedure.click();
  await page.getByText(/^1\. /).first().waitFor();
  const listedAt = performance.now();
  await settled(page);

  const pressedAt = performance.now();
  await page.getByRole('button', { name: 'Map' }).click();
  await page.locator('.map-pin [role=button]').first().waitFor();
  const mappedAt = performance.now();
  await page.getByRole('button', { name: 'Back' }).click();

  await page.getByRole('button', { name: 'Back' }).click();
  await field.fill('');
  await page.getByText('Primary care').first().click();
  await page.getByText(/\d\sfound/).waitFor();
  await settled(page);
  const frame = await longestFrame(page, () => scroll(page));
  await page.context().close();
  return {
    'A letter to suggestions (ms)': suggestedAt - typedAt,
    'A search to its first card (ms)': listedAt - suggestedAt,
    'List to map (ms)': mappedAt - pressedAt,
    'Longest frame of a list of doctors (ms)': frame,
  };
}
