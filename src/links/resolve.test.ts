/*
 * Checks the steps that resolve returns, mostly in tables of a press, its expected destination and
 * any facts that differ from the shared ones. Steps are plain data, so nothing is opened or sent
 * here. wayOf leaves out counts and dispatched actions; tests that depend on those look at the
 * steps themselves. The last tests cover the words in which a finished card and a press are
 * reported.
 */
import { MainShortCuts, type MainShortcut } from '@/member/links/shortcuts';
import type { CarePlanTask } from '@/services/member/carePlan';
import type { Route } from '@/services/platform';
import type { CardHome } from './cardRules';
import type { Facts } from './facts';
import { type Press, resolve } from './resolve';
import type { ShortcutPress } from './shortcutRules';
import type { Step } from './steps';
import { taskUpdate } from './taskAction';
import { usageEvent } from './usageEvent';

/**
 * Builds one navigation entry. `routes` maps a relative key to a screen of its own, so { appeals:
 * 'AppealsList' } makes the key appeals open claims at that screen.
 */
const page = (mainKey: string, relativeKeys: string[] = [], routes: Record<string, string> = {}) => ({
  mainKey,
  relativeKeys,
  componentRoutes: Object.entries(routes).map(([componentKey, route]) => ({ componentKey, route })),
});

/**
 * A digital member who is eligible for care and may edit cards; cases spread their changes over
 * this. What the navigation lacks matters too: "lost" and "constructor" have to stay absent, or
 * the cases for unknown keys would prove nothing.
 */
const facts: Facts = {
  navigation: {
    keys: [
      page('claims', ['appeals'], { appeals: 'AppealsList' }),
      page('medicareHub', ['medicareProduct', 'ageInHub']),
      page('urgentCare'),
      page('careManagement'),
      page('Payments', ['RenewMyPlan']),
      page('assessments', ['assessment']),
      page('myAccount'),
    ],
  },
  route: 'digital',
  isDigitalPlatform: true,
  isCareEligible: true,
  isPlanRenewed: false,
  mayEditCards: true,
  email: 'ada@example.com',
  language: 'en',
  ineligibleLinkout: 'https://plan.test/care',
  urgentCareCenters: 'Urgent care',
};

/** The destination of a press, without what is counted and reported on the way. */
const wayOf = (steps: Step[]) =>
  steps.flatMap((step): unknown[][] => {
    // flatMap removes one level of nesting, so each destination is wrapped in a list of its own,
    // and the empty list of the default case makes counts and dispatches disappear.
    switch (step.does) {
      case 'open':
        return [[step.name, step.params]];
      case 'call':
        return [['call', step.number]];
      case 'mail':
        return [['mail', step.address]];
      case 'complete':
      case 'askTerms':
        return [[step.does, step.status]];
      case 'openPartnerApp':
        return [['openPartnerApp']];
      default:
        return [];
    }
  });

const web = (responseURL: string) => ['WebViewPage', { responseURL }];

// A link press adds originalKey to the params, while an alert follows its key with empty ones, so
// appeals has two different results here. An address of type "tax" opens as an address because the
// type alone decides only when there is no key.
test.each<[string, Press, unknown[], Partial<Facts>?]>([
  ['a known key', { on: 'link', key: 'claims' }, [['claims', { originalKey: 'claims' }]]],
  [
    'a key with a screen of its own, which beats the caller’s',
    { on: 'link', key: 'appeals', type: 'linkIn', screen: '/appeals' },
    [['claims', { screen: 'AppealsList', originalKey: 'appeals' }]],
  ],
  ['an unknown key', { on: 'link', key: 'constructor' }, []],
  [
    'a page of the Medicare hub',
    { on: 'link', key: 'medicareProduct', screen: 'x' },
    [
      [
        'medicareHub',
        {
          screen: 'medicareEducationPage',
          routeParams: {
            value: 'medicare_products',
            label: 'Medicare Products',
            eventName: 'Medicare Plan Options',
          },
        },
      ],
    ],
  ],
  ['the hub', { on: 'link', key: 'ageInHub' }, [['medicareHub', { screen: 'ageInHub', routeParams: {} }]]],
  [
    'the renewal',
    { on: 'link', key: 'RenewMyPlan' },
    [['Payments', { originalKey: 'RenewMyPlan', renewal: false }]],
  ],
  [
    'calls with a nurse',
    { on: 'link', key: 'careManagement' },
    [['careManagement', { screen: 'careManagement' }]],
  ],
  ['an address', { on: 'link', key: 'https://a.test', type: 'externalLink' }, [web('https://a.test')]],
  ['an address of type "tax"', { on: 'link', key: 'https://a.test', type: 'tax' }, [web('https://a.test')]],
  [
    'the enrolment',
    { on: 'link', key: 'https://eenroll.test', type: 'externalLink' },
    [['webViewEnroll', { responseURL: 'https://eenroll.test' }]],
  ],
  ['tax statements', { on: 'link', type: 'tax' }, [['taxStatements', undefined]]],
  [
    'older tax statements',
    { on: 'link', type: 'tax' },
    [web('http://localhost:4000/pages/tax-statements')],
    { isDigitalPlatform: false },
  ],
  [
    'older tax statements in Spanish',
    { on: 'link', type: 'tax' },
    [web('http://localhost:4000/pages/es/documentos-de-impuestos')],
    { isDigitalPlatform: false, language: 'es' },
  ],
  ['the partner’s app', { on: 'link', type: 'zerozuz' }, [['openPartnerApp']]],
  ['a link out without an address', { on: 'link', type: 'externalLink' }, []],
  [
    'an arranged call',
    { on: 'careManagement', appointmentId: '7' },
    [['careManagement', { screen: 'scheduler', appointmentId: '7' }]],
  ],
  [
    'an arranged call of who is not eligible',
    { on: 'careManagement', appointmentId: '7' },
    [web('https://plan.test/care')],
    { isCareEligible: false },
  ],
  ['a number', { on: 'card', link: 'tel:555-0101' }, [['call', '555-0101']]],
  ['a mail address', { on: 'card', link: 'mailto:a@b.test' }, [['mail', 'a@b.test']]],
  [
    'the first bill',
    { on: 'card', link: 'https://a.test', type: 'preBill' },
    [['preBillWeb', { responseURL: 'https://a.test' }]],
  ],
  ['an alert', { on: 'alert', link: 'appeals' }, [['claims', { screen: 'AppealsList' }]]],
  [
    'the care team’s part of onboarding',
    { on: 'onboarding', screen: 'careTeam', subScreen: 'addPcp' },
    [['careTeam', { screen: 'addPcp' }]],
  ],
  [
    'any other part of it',
    { on: 'onboarding', screen: 'Questionary' },
    [['unboxYourPlan', { screen: 'Questionary', enableCareManagement: true }]],
  ],
])('%s', (_what, press, expected, changed = {}) => {
  expect(wayOf(resolve(press, { ...facts, ...changed }))).toEqual(expected);
});

/**
 * The category must not be empty by default: a "linkIn" card leads into the app only if it has
 * one.
 */
const task = (subCategory: string, data: CarePlanTask['data'], category = 'action'): CarePlanTask => ({
  taskId: '1',
  category,
  subCategory,
  data,
});
/**
 * The link "x" is in no navigation entry, so these cases pass only if the home's own rule names
 * the page. The capital in the category shows that case is ignored.
 */
const assessment = task('linkIn', { link: 'x', key: 'x', assessmentId: 'A1' }, 'Assessment');
const account = task('linkIn', { link: 'myAccount', key: 'myAccount' });
/**
 * For the link "opd" the number comes from `phone`; with another link, the link itself would be
 * called. The list home calls `phone` before it considers the link.
 */
const directory = task('Call', { link: 'opd', key: 'opd', phone: '555' });
/**
 * The disclaimer makes a press ask for the terms first. The card isn't completed by that press,
 * but carries its status along for when the terms are accepted.
 */
const linkOut = task('web', { link: 'https://a.test', key: 'https://a.test', disclaimer: true });
/**
 * Following this card never completes it, since its target is the renewal.
 */
const renewal = task('linkIn', { link: 'RenewMyPlan' });
/**
 * Without a link nothing opens, but the press still completes the card, unlike one whose link
 * leads nowhere.
 */
const bare = task('web', {});
const A1 = { assessmentId: 'A1' };
/**
 * The status differs by home: frog, overlay and pellar report "Complete", current and older
 * "complete".
 */
const followed = ['complete', 'Complete'];

// The expected list includes the completion of the card, so its absence is checked as well.
// Without the right to edit, a digital member's press on the frog home does nothing, while pellar
// still makes the call and only drops the completion. On the older platform, a frog card follows
// its own `link` instead of the one in `data`, and is never completed.
test.each<[CardHome, string, CarePlanTask, unknown[], Partial<Facts>?]>([
  ['current', 'an assessment', assessment, [['assessments', { ...A1, originalKey: 'assessments' }]]],
  [
    'older',
    'an assessment',
    assessment,
    [
      ['assessments', { ...A1, originalKey: 'assessment' }],
      ['complete', 'complete'],
    ],
  ],
  ['frog', 'an assessment', assessment, [['assessment', A1], followed]],
  ['overlay', 'a page', account, [['myAccount', { carousalData: account }], followed]],
  ['pellar', 'a page', account, [['myAccount', { data: account }], followed]],
  ['current', 'a page that the plan lacks', task('linkIn', { link: 'lost' }), []],
  [
    'current',
    'the doctors’ directory',
    directory,
    [
      ['call', '555'],
      ['complete', 'complete'],
    ],
  ],
  ['frog', 'the doctors’ directory without the right to edit', directory, [], { mayEditCards: false }],
  ['pellar', 'the same', directory, [['call', '555']], { mayEditCards: false }],
  [
    'older',
    'a card with a deadline',
    renewal,
    [['Payments', { originalKey: 'RenewMyPlan', renewal: false, carousalData: renewal }]],
  ],
  ['list', 'a page', account, [['myAccount', { carousalData: account, originalKey: 'myAccount' }]]],
  ['list', 'a number beside the link', directory, [['call', '555']]],
  ['older', 'a link out', linkOut, [['askTerms', 'complete']]],
  ['frog', 'no link at all', bare, [followed]],
  [
    'frog',
    'a card of the older platform',
    { ...account, link: 'RenewedMyPlan' },
    [['RenewedMyPlan', { renewal: true }]],
    { route: 'legacy' },
  ],
])('on the %s home, %s', (home, _what, card, expected, changed = {}) => {
  expect(wayOf(resolve({ on: 'task', task: card, home }, { ...facts, ...changed }))).toEqual(expected);
});

const link = 'https://a.test';

// The older rules need both the frog home and the legacy route: there an external link opens at
// once, whereas pellar asks for the terms even on that route. The status is undefined because no
// card belongs to a shortcut.
test.each<[ShortcutPress['home'], Route, Partial<MainShortcut>, unknown[]]>([
  ['frog', 'digital', { key: 'urgentCare', type: 'link' }, [['urgentCare', {}]]],
  ['frog', 'digital', { key: 'rewards', type: 'externalLink', link }, [['askTerms', undefined]]],
  ['frog', 'legacy', { key: 'claims', type: 'link' }, [['claims', { renewal: false }]]],
  ['frog', 'legacy', { key: 'rewards', type: 'externalLink', link }, [web(link)]],
  ['frog', 'legacy', { key: 'enrollmentChanges', link }, [['MyEnrollView', { responseURL: link }]]],
  ['frog', 'legacy', { key: 'rewards' }, []],
  ['pellar', 'legacy', { key: 'claims', type: 'link' }, [['claims', {}]]],
  ['pellar', 'legacy', { key: 'rewards', type: 'externalLink', link }, [['askTerms', undefined]]],
])('on the %s home of a %s member, the shortcut %j', (home, route, given, expected) => {
  // The given fields come last, so they replace the defaults that fill in the rest of the
  // shortcut.
  const shortcut = { ...MainShortCuts({}), ...given };
  expect(wayOf(resolve({ on: 'shortcut', shortcut, home }, { ...facts, route }))).toEqual(expected);
});

// Compares kinds of steps, since wayOf would hide the dispatches. The order is fixed: complete the
// card, record the activity, close the panels, open the page. Pellar's two dispatches are the
// record and the closing; it doesn't complete the card.
test.each<[CardHome, string[]]>([
  ['current', ['open']],
  ['older', ['complete', 'open']],
  ['frog', ['complete', 'dispatch', 'open']],
  ['pellar', ['dispatch', 'dispatch', 'open']],
])('accepted terms on the %s home', (home, expected) => {
  // The card is included for all homes, because without one no home would complete anything and
  // the missing step would prove nothing.
  const press: Press = {
    on: 'acceptedTerms',
    home,
    link: 'https://a.test',
    task: linkOut,
    status: 'complete',
  };
  expect(resolve(press, facts).map(({ does }) => does)).toEqual(expected);
});

// The array has to match in length and order, so this also shows that the press isn't counted. The
// label comes from the facts, in the member's language.
test('urgent care is chosen before its page opens', () => {
  expect(resolve({ on: 'link', key: 'urgentCare' }, facts)).toMatchObject([
    { does: 'dispatch', action: { payload: { value: '11', label: 'Urgent care' } } },
    { does: 'open' },
  ]);
});

// An answer yields one completing step, or none for a renewal. The bare card shows that the
// overlay home takes answers at all, so the zero is due to the renewal alone.
test('only a renewal puts its card away, whatever the member says of it', () => {
  const answered = (card: CarePlanTask) =>
    resolve({ on: 'task', home: 'overlay', task: card, answer: 'Dismiss' }, facts).length;
  expect([answered(bare), answered(renewal)]).toEqual([1, 0]);
});

// The first two are answers with a status and comment of their own. Any other status passes
// unchanged, capital included, with the button's label as its comment.
test.each([
  ['I did this', { status: 'complete', comment: 'Already Done' }],
  ['Dismiss', { status: 'dismiss', comment: 'Close' }],
  ['Complete', { status: 'Complete', comment: 'Start now' }],
])('a card marked "%s" is reported as %j', (status, expected) => {
  expect(taskUpdate(task('linkIn', { buttonLabel: 'Start now' }), status)).toMatchObject(expected);
});

// The prefix loses its plural, the double space becomes one underscore and punctuation disappears.
test('a press is told in words that the back end can count', () => {
  expect(usageEvent({ label: 'Pay  my bill, now!', prefix: 'CTA_CARDS' })?.subSubCapability).toBe(
    'CTA_CARD_PAY_MY_BILL_NOW',
  );
  // With no event for an empty label, tellUsage adds no step to the press.
  expect(usageEvent({ label: '' })).toBeUndefined();
});
