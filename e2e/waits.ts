import type { Locator, Page, Route } from 'playwright-core';

/** Logs of what was pressed: nobody waits for them. */
const UNSEEN = /medcTracking|\/log|eventSession|\/sandbox/;
const MOST = 15;
/** In milliseconds. What was only fetched ahead may never say that it has come. */
const LONGEST = 2000;

export interface Waits {
  /** Until there is something useful to see. */
  first: number;
  /** Until nothing is on its way any more. */
  whole: number;
}

/**
 * Counts how many answers a member waits for, one after the other, on a line where each takes its time. All that is on its
 * way arrives together, so that the count is the same on every computer.
 */
export async function countWaits(page: Page, press: () => Promise<unknown>, sight: Locator) {
  const held = new Set<Route>();
  const arrived = new Set<string>();
  let underWay = 0;
  const goOn = async (route: Route) => {
    underWay += 1;
    arrived.add(route.request().url());
    await route.continue().catch(() => {});
    const answer = route.request().response();
    await Promise.race([answer.then(response => response?.finished()), page.waitForTimeout(LONGEST)]).catch(
      () => {},
    );
    underWay -= 1;
  };
  const hold = (route: Route) => {
    const url = route.request().url();
    // A script that was fetched ahead is there when it runs.
    if (UNSEEN.test(url) || arrived.has(url)) void goOn(route);
    else held.add(route);
  };
  /** The app has drawn what it has, and asked for what it wants next. */
  const rest = async () => {
    for (let quiet = 0; quiet < 3; quiet++) {
      await page.evaluate(() => new Promise(resolve => requestIdleCallback(resolve)));
      await page.waitForTimeout(40);
      if (underWay) quiet = -1;
    }
  };
  await page.route('**/*', hold);
  await press();
  let first: number | undefined;
  let whole = 0;
  for (let waits = 0; waits <= MOST; waits++) {
    await rest();
    if (first === undefined && (await sight.first().isVisible())) first = waits;
    whole = waits;
    if (!held.size && first !== undefined) break;
    const now = [...held];
    held.clear();
    await Promise.all(now.map(goOn));
  }
  await page.unroute('**/*', hold);
  return { first: first ?? Number.POSITIVE_INFINITY, whole } satisfies Waits;
}
