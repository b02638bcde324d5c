import '../scripts/clock.cjs';
import { AsyncLocalStorage } from 'node:async_hooks';
import { type Browser, type BrowserContext, chromium, type Page, type Request } from 'playwright-core';
import { browserPath } from '../scripts/browser.mjs';
import { freePort, startSandbox } from '../scripts/server.mjs';

const SIZES = {
  phone: { width: 375, height: 812 },
  tablet: { width: 820, height: 1180 },
  /** On half of a small computer's screen, with a mouse. */
  window: { width: 684, height: 700 },
} as const;

export type Size = keyof typeof SIZES;

export interface View {
  size?: Size;
  /** The member's own text size, in CSS pixels. Browsers start with 16. */
  textSize?: number;
  /** How many times slower than this computer the device is. */
  slowdown?: number;
  /** The address of a running app. Without it, the built app opens, with back ends at another address. */
  address?: string;
  /** The path of a link from outside. */
  path?: string;
}

async function start() {
  const appPort = await freePort();
  return { ...(await startSandbox(await freePort(), appPort)), app: `http://localhost:${appPort}` };
}

let sandbox: ReturnType<typeof start> | undefined;
let browser: Promise<Browser> | undefined;
const unanswered = new WeakMap<Page, Set<Request>>();
const opened = new AsyncLocalStorage<BrowserContext[]>();

function startOnce() {
  sandbox ??= start();
  return sandbox;
}

/** Gives the sandbox an order, or without a body asks it something: see sandbox/orders.ts. */
export async function askSandbox(what: string, order?: object) {
  const answer = await fetch(new URL(`/sandbox/${what}`, (await startOnce()).address), {
    method: order ? 'POST' : 'GET',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(order),
  });
  return answer.json();
}

/** Opens the app as members find it: signed out. */
export async function openApp(view: View = {}): Promise<Page> {
  const { size = 'phone', textSize = 16, slowdown = 1, path = '/' } = view;
  const address = view.address ?? (await startOnce()).app;
  browser ??= chromium.launch({
    executablePath: browserPath(),
    // Members' browsers keep the pages that they leave, so this one should too.
    ignoreDefaultArgs: ['--disable-back-forward-cache'],
  });
  const hasTouch = size !== 'window';
  const screen = { viewport: SIZES[size], deviceScaleFactor: 2, isMobile: hasTouch, hasTouch };
  const context = await (await browser).newContext(screen);
  opened.getStore()?.push(context);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Page.setFontSizes', { fontSizes: { standard: textSize } });
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const requests = new Set<Request>();
  unanswered.set(page, requests);
  page.on('request', request => requests.add(request));
  page.on('requestfinished', request => requests.delete(request));
  page.on('requestfailed', request => requests.delete(request));
  await page.goto(new URL(path, address).href);
  return page;
}

/** Resolves when the app has had no open requests for so many tenths of a second. */
export async function settled(page: Page, tenths = 5) {
  for (let quiet = 0; quiet < tenths; quiet++) {
    await page.waitForTimeout(100);
    if (unanswered.get(page)?.size) quiet = -1;
  }
}

/** Lets the test control the page's clock. Older timers, as of requests, couldn't be stopped any more. */
export async function takeClock(page: Page, time?: Date) {
  await settled(page);
  await page.clock.install({ time });
}

/** Opens the provider's page and fills it in, without submitting it. */
export async function fillProviderPage(page: Page, member: string) {
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByLabel('User ID').fill(member);
  await page.getByLabel('Password').fill('any');
}

/** The provider's page leads back to the app. */
export async function sendProviderPage(page: Page) {
  await page.getByRole('button', { name: 'Sign in' }).click({ noWaitAfter: true });
  await page.waitForURL(({ pathname }) => !pathname.startsWith('/sign-in/'), { waitUntil: 'commit' });
}

export async function signIn(page: Page, member: string) {
  await fillProviderPage(page, member);
  await sendProviderPage(page);
}

/** Opens the app with a demo member on the home page. */
export async function signedIn(member: string, view?: View): Promise<Page> {
  const page = await openApp(view);
  await signIn(page, member);
  await page.getByRole('heading', { name: /^Hello, / }).waitFor();
  return page;
}

/** Journeys may run in parallel: each one only knows the pages that it has opened. */
export const withOwnPages = (walk: () => Promise<void>) => opened.run([], walk);

export const openPages = (): Page[] => (opened.getStore() ?? []).flatMap(context => context.pages());

export async function closeApp() {
  await (await browser)?.close();
  // If the sandbox never started, the journeys have already failed.
  await sandbox?.then(({ server }) => server.kill()).catch(() => {});
}

/** Signing out leads through the provider, which loads the app anew. Call this before the press that does it. */
export const loadedAnew = (page: Page) => page.waitForURL(/end_session/, { waitUntil: 'commit' });
