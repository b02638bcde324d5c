import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { browserPath } from '../scripts/browser.mjs';
import { freePort, startSandbox } from '../scripts/server.mjs';

const SIZES = {
  phone: { width: 375, height: 812 },
  tablet: { width: 820, height: 1180 },
} as const;

export type Size = keyof typeof SIZES;

export interface View {
  size?: Size;
  /** The member's own text size, in points. Browsers start with 16. */
  textSize?: number;
  /** Where the app runs. Without it, the built app opens in a sandbox of this process. */
  address?: string;
}

let sandbox: ReturnType<typeof startSandbox> | undefined;
let browser: Promise<Browser> | undefined;

async function sandboxAddress() {
  sandbox ??= freePort().then(startSandbox);
  return (await sandbox).address;
}

async function newContext(size: Size): Promise<BrowserContext> {
  browser ??= chromium.launch({ executablePath: browserPath() });
  return (await browser).newContext({
    viewport: SIZES[size],
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
}

/** Opens the app as a member finds it: signed out. */
export async function openApp({ size = 'phone', textSize = 16, address }: View = {}): Promise<Page> {
  const [context, start] = await Promise.all([newContext(size), address ?? sandboxAddress()]);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Page.setFontSizes', { fontSizes: { standard: textSize } });
  await page.goto(start);
  return page;
}

/** Signs a demo member in on the provider's page. Resolves when its window has closed. */
export async function signIn(page: Page, member: string) {
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Sign in' }).click();
  const provider = await opening;
  await provider.getByLabel('User ID').fill(member);
  await provider.getByLabel('Password').fill('any');
  const closing = provider.waitForEvent('close');
  await provider.getByRole('button', { name: 'Sign in' }).click();
  await closing;
}

/** Opens the app with a demo member at home. */
export async function signedIn(member: string, view?: View): Promise<Page> {
  const page = await openApp(view);
  await signIn(page, member);
  await page.getByRole('heading', { name: /^Hello, / }).waitFor();
  return page;
}

export async function openPages(): Promise<Page[]> {
  const contexts = (await browser)?.contexts() ?? [];
  return contexts.flatMap(context => context.pages());
}

export async function closeApp() {
  await (await browser)?.close();
  (await sandbox)?.server.kill();
}
