import { settled, signedIn, type View } from '../e2e/app';
import { longestFrame, scroll } from './frames';

/** Carl has written five hundred messages, all of which are there when he returns to the assistant. */
export async function measureAssistant(view: View) {
  const page = await signedIn('carl', view);
  const press = (name: string) => page.getByRole('button', { name }).click();
  const chat = page.getByRole('link', { name: 'Virtual assistant' });
  await press('Menu');
  await press('Support');
  await chat.click();
  await page
    .getByText(/what can I do for you/)
    .first()
    .waitFor();
  await press('Back');
  await settled(page);
  // The menu is still open at the ways to get help.
  await press('Menu');
  await chat.click();
  await page.getByText('What does an X-ray cost?').last().waitFor();
  await settled(page);
  const field = page.getByLabel('Ask a question');
  await field.click();
  const typing = await longestFrame(page, () => field.pressSequentially('emergency', { delay: 50 }));
  const sending = await longestFrame(page, () => field.press('Enter'));
  await page
    .getByText(/call 911/i)
    .first()
    .waitFor();
  await settled(page);
  const scrolling = await longestFrame(page, () => scroll(page, -150));
  await page.context().close();
  return {
    'Longest frame while a question is typed (ms)': typing,
    'Longest frame while it is sent among five hundred messages (ms)': sending,
    'Longest frame while these scroll (ms)': scrolling,
  };
}
