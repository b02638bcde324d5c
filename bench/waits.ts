import type { Page } from 'playwright-core';
import { fillProviderPage, openApp, sendProviderPage, settled, signedIn } from '../e2e/app';
import { openRoute } from '../e2e/openRoute';
import { countWaits, slowLine, type Waits } from '../e2e/waits';

/** In tenths of a second, until everything is preloaded. */
const SETTLED = 40;
/** The same for the code of the next pages. */
const LOADED = 20;
const AT_ONCE = 2;

type Count = (keepsCode: boolean) => Promise<Pick<Waits, 'first' | 'whole'>>;

async function typedPassword(member: string) {
  const page = await openApp();
  // Until somebody signs in, the code of the next pages has time to load.
  await settled(page, LOADED);
  await fillProviderPage(page, member);
  return { page, press: () => sendProviderPage(page) };
}

const greeting = (page: Page) => page.getByRole('heading', { name: /^Hello, / });

const home =
  (member: string, sight = greeting): Count =>
  async keepsCode => {
    const { page, press } = await typedPassword(member);
    const waits = await countWaits(page, press, sight(page), { keepsCode });
    await page.context().close();
    return waits;
  };

/** Somebody at a counter presses for the card without looking at the home first. */
const cardAtOnce: Count = async keepsCode => {
  const { page, press } = await typedPassword('ada');
  const line = await slowLine(page, { keepsCode });
  await press();
  await line.until(greeting(page));
  await page.getByRole('link', { name: 'ID card' }).click();
  const first = await line.until(page.getByText(/^Member ID/));
  const whole = first + (await line.untilWhole());
  await page.context().close();
  return { first, whole };
};

/** For a page that opens from the home, with what is useful on it. */
const opened =
  (member: string, name: string, sight: string | RegExp): Count =>
  async keepsCode => {
    const page = await signedIn(member);
    await settled(page, SETTLED);
    // An outline may contain what it will show.
    const shown = page.getByText(sight).and(page.locator(':not([aria-hidden=true] *)'));
    const waits = await countWaits(page, () => openRoute(page, { name }), shown, { keepsCode });
    await page.context().close();
    return waits;
  };

const PAGES: Readonly<Record<string, Count>> = {
  'Home: ada': home('ada'),
  'Home: kay': home('kay'),
  'Home: emil': home('emil'),
  'Home: dina, up to her plans': home('dina', page => page.getByText(/^Which plan/)),
  'ID card': opened('ada', 'idCard', /^Member ID/),
  'ID card, pressed first': cardAtOnce,
  Notifications: opened('ada', 'pushNotifications', 'A claim was decided'),
  'First steps': opened('ivo', 'unboxYourPlan', 'Explore your plan'),
  'Doctor match': opened('ada', 'doctorMatch', /What kind of doctor/),
  "Next year's plan": opened('ada', 'prebill', /^Your New/),
  Support: opened('ada', 'SupportScreen', '1-800-555-0100'),
  'Nurse call': opened('ada', 'careManagement', 'Schedule a call'),
  'Evidence of coverage': opened('ada', 'evidenceOfCoverage', 'Evidence of Coverage'),
  Medicare: opened('kay', 'ageInHub', /^Sign up by/),
  Claims: opened('ada', 'claims', /of \d+ claims/),
  Payments: opened('ada', 'billPay', /\$412\.50/),
  Appeals: opened('ada', 'appeals', /of \d+ appeals/),
  Authorizations: opened('ada', 'authorizations', /of \d+ authorizations/),
  Savings: opened('ada', 'hsa', 'Current balance'),
  Documents: opened('ada', 'documentsAndForms', /^Explanation of benefits/),
  Assistant: opened('ada', 'chatView', /^Hello Ada/),
  'Virtual care': opened('ada', 'findCareVirtualHealth', 'A doctor, day and night'),
  'Plan spending': opened('ada', 'deductibles', /spent of/),
  'Health center': opened('ada', 'careLaunchpad', 'Have a check-up'),
  'Health statements': opened('ada', 'healthStatements', 'One month'),
  'Tax statements': opened('ada', 'taxStatements', /^Form 1095.B/),
  'Care team': opened('ada', 'careTeam', 'Dr. Nadia Brandt'),
  Messages: opened('ada', 'messageCenter', 'Why was my MRI not paid?'),
  Benefits: opened('ada', 'benefits', 'Primary care visit'),
  'Benefits: emil': opened('emil', 'benefits', 'Preventive care'),
  'Find care': opened('ada', 'findCare', 'Common searches'),
  'Urgent care': opened('ada', 'urgentCare', /Walk-in Clinic/),
  Rewards: opened('ada', 'rewardsCenter', /points to redeem/),
};

const inWords = ({ first, whole }: Pick<Waits, 'first' | 'whole'>) => `${first} / ${whole}`;

/** The waits until there is something useful, and until the page is complete, on any computer. */
export async function tableOfWaits(wanted = '') {
  const pages = Object.entries(PAGES).filter(([name]) => name.toLowerCase().includes(wanted.toLowerCase()));
  const rows = new Map(pages.map(([name]) => [name, { 'new code': '', 'kept code': '' }]));
  const measureNext = async () => {
    for (let next = pages.shift(); next; next = pages.shift()) {
      const [name, count] = next;
      rows.set(name, { 'new code': inWords(await count(false)), 'kept code': inWords(await count(true)) });
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, measureNext));
  return Object.fromEntries(rows);
}
