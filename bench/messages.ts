import { settled, signedIn, type View } from '../e2e/app';
import { longestFrame, scroll } from './frames';

/** Carl has a thousand conversations, which load as he scrolls. */
export async function measureMessages(view: View) {
  const page = await signedIn('carl', view);
  await settled(page);
  const pressedAt = performance.now();
  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByText(/^Messages: \d+ of/).waitFor();
  const filledAt = performance.now();
  const arriving = await longestFrame(page, () => scroll(page));
  const whole = page.getByText(/^Messages: ([\d,]+) of \1\b/);
  while (!(await whole.isVisible())) {
    await page.mouse.wheel(0, 5000);
    await page.waitForTimeout(50);
  }
  await settled(page);
  const among = await longestFrame(page, () => scroll(page, -150));
  await page.context().close();
  return {
    'Home to the messages (ms)': filledAt - pressedAt,
    'Longest frame while messages arrive (ms)': arriving,
    'Longest frame among a thousand messages (ms)': among,
  };
}
