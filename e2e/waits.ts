import type { Locator, Page, Route } from 'playwright-core';

/** Nobody waits for these logs of what was pressed. */
const UNSEEN = /medcTracking|\/log|eventSession|\/sandbox/;
const CODE = /\.(js|woff2)$/;
const MOST = 15;
/** In milliseconds: the shortest time for an answer on a slow connection. */
const SHORTEST = 600;
/** In milliseconds. Preloaded files may never report that they have arrived. */
const LONGEST = 2000;

export interface Waits {
  /** Until there is something useful to see. */
  first: number;
  /** Until the page is complete. */
  whole: number;
  /** The requests of each wait. */
  askedFor: string[];
}

interface Line {
  /** The device has stored the app's code on an earlier visit. Otherwise, it only has what this visit has loaded. */
  keepsCode?: boolean;
}

/** The code that the page has already loaded, also before it was left. */
const codeOf = async (page: Page) =>
  (await page.requests())
    .filter(request => !request.failure())
    .flatMap(request => CODE.exec(request.url())?.input ?? []);

/**
 * A connection on which answers take time. All pending answers arrive together, so that the number of waits
 * doesn't depend on the computer.
 */
export async function slowLine(page: Page, { keepsCode = false }: Line = {}) {
  const held = new Set<Route>();
  const arrived = new Set(await codeOf(page));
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
    const isStored = keepsCode && CODE.test(url);
    // A preloaded script is already there when it runs. The pages of the sign-in aren't the app's.
    if (UNSEEN.test(url) || arrived.has(url) || isStored || route.request().isNavigationRequest())
      void goOn(route);
    else held.add(route);
  };
  /** While the next page is on its way, the old one tells nothing. */
  const ifItAnswers = <Answer>(look: Promise<Answer>) =>
    Promise.race([look.catch(() => undefined), page.waitForTimeout(SHORTEST).then(() => undefined)]);
  /** Waits until the app has drawn what it has, and requested what it needs next. */
  const rest = async () => {
    for (let quiet = 0; quiet < 3; quiet++) {
      await ifItAnswers(page.evaluate(() => new Promise(resolve => requestIdleCallback(resolve))));
      await page.waitForTimeout(40);
      if (underWay) quiet = -1;
    }
  };
  /** Lets all pending answers arrive. Returns how many waits that took: one or none. */
  const wait = async () => {
    // While an answer is on its way, the app may already request the next ones.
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
    /** Counts the waits until this is visible. */
    async until(sight: Locator) {
      await rest();
      let waits = 0;
      for (let round = 0; round < MOST; round++) {
        if (await ifItAnswers(sight.first().isVisible())) return waits;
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

/** Counts how many answers, one after the other, a member has to wait for after a press. */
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
