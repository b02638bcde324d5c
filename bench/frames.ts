import type { Page } from 'playwright-core';

/** The longest time that the page needs for one frame while something happens on it. */
export async function longestFrame(page: Page, act: () => Promise<void>) {
  const frames = page.evaluate(async () => {
    let [longest, last] = [0, performance.now()];
    for (let left = 60; left > 0; left--) {
      const now = await new Promise<number>(requestAnimationFrame);
      longest = Math.max(longest, now - last);
      last = now;
    }
    return longest;
  });
  await act();
  return frames;
}

export async function scroll(page: Page, distance = 150) {
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  await page.mouse.move(width / 2, height / 2);
  for (let turn = 0; turn < 10; turn++) await page.mouse.wheel(0, distance);
}
