import type { Locator, Page, Route } from 'playwright-core';

/** Logs of what was pressed: nobody waits for them. */
const UNSEEN = /medcTracking|\/log|eventSession|\/sandbox/;
const CODE = /\.(js|woff2)$/;
const MOST = 15;
/** In milliseconds: what an answer takes at least on a slow line. */
const SHORTEST = 600;
/** In milliseconds. What was only fetched ahead may never say that it has come. */
const LONGEST = 2000;

export interface Waits {
  /** Until there is something useful to see. */
  first: number;
  /** Until the page has all that it shows. */
  whole: number;
  /** What each wait was for. */
  askedFor: string[];
}

interface Line {
  /** The device has the app's code from an earlier visit. */
  keepsCode?: boolean;
}

/**
 * A line on which each answer takes its time. All that is on its way arrives together, so that a member waits as often on
 * every computer.
 */
export async function slowLine(page: Page, { keepsCode = false }: Line = {}) {
  const held = new Set<Route>();
  const arrived = new Set<string>();
  const askedFor: string[] = [];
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
    if (UNSEEN.test(url) || arrived.has(url) || (keepsCode && CODE.test(url))) void goOn(route);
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
  /** Lets everything arrive that is on its way. Tells how many waits that took: one, or none. */
  const wait = async () => {
    // The app uses the time that an answer takes to ask for what comes next.
    await page.waitForTimeout(SHORTEST);
    const now = [...held];
    held.clear();
    const names = now.map(route => new URL(route.request().url()).pathname.split('/').at(-1));
    if (names.length) askedFor.push(names.join(' '));
    await Promise.all(now.map(goOn));
    await rest();
    return Number(now.length > 0);
  };
  await page.route('**/*', hold);
  return {
    askedFor,
    /** Counts the waits until this can be seen. */
    async until(sight: Locator) {
      await rest();
      let waits = 0;
      for (let round = 0; round < MOST; round++) {
        if (await sight.first().isVisible()) return waits;
        waits += await wait();
      }
      return Number.POSITIVE_INFINITY;
    },
    /** Counts the waits that still change what the page shows. */
    async untilWhole() {
      const look = () => page.locator('body').innerText();
      let [waits, whole, seen] = [0, 0, await look()];
      while (held.size && waits < MOST) {
        waits += await wait();
        const now = await look();
        if (now !== seen) whole = waits;
        seen = now;
      }
      return whole;
    },
    end: () => page.unroute('**/*', hold),
  };
}

/** Counts how many answers a member waits for, one after the other, once they have pressed something. */
export async function countWaits(
  page: Page,
  press: () => Promise<unknown>,
  sight: Locator,
  device?: Line,
): Promise<Waits> {
  const { until, untilWhole, askedFor, end } = await slowLine(page, device);
  await press();
  const first = await until(sight);
  const whole = first + (await untilWhole());
  await end();
  return { first, whole, askedFor };
}
