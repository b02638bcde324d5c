/*
 * Turns a key from a back end into the steps that open its page. followKey finds the key in the
 * member's navigation, picks a rule by the key and hands it the entry found, whose navKey names
 * the page to open. Rules carry nothing out: they return steps in the order in which these have to
 * happen.
 */
import { getNavigationKey, type NavigationTarget } from '@/member/links/navigationKeys';
import { creatorOf } from '@/slices/actions';
import { followCareManagement } from './careManagementRules';
import type { Facts } from './facts';
import { count, countPress, dispatch, open, type Step, tell } from './steps';

/**
 * The params already contain the screen of the entry's route, if it has one. A rule may ignore
 * them, as those for the Medicare pages do.
 */
type KeyRule = (target: NavigationTarget, params: object, facts: Facts) => Step[];

/** Finding care uses the kind of provider that was chosen last. */
const changeProviderType = creatorOf<{ value: string; label: string }>(
  'ACTION_CHANGE_SELECTED_PROVIDER_TYPE',
);
const URGENT_CARE = '11';

/**
 * Builds a rule that opens one screen inside the entry's page: medicareProduct, listed under
 * medicareHub, opens medicareHub with the screen medicareEducationPage. Extra events come after
 * the count and before the page.
 */
const medicarePage =
  (value: string, label: string, eventName: string, ...events: Step[]): KeyRule =>
  ({ navKey }) => [
    count('link_click', { link_text: eventName, link_type: 'navigation' }),
    ...events,
    open(navKey, { screen: 'medicareEducationPage', routeParams: { value, label, eventName } }),
  ];

/**
 * `renewal` comes after the spread, so the member's own state beats a value from the caller.
 */
const renewal: KeyRule = ({ navKey }, params, { isPlanRenewed }) => [
  countPress(navKey, 'Dashboard'),
  open(navKey, { ...params, renewal: isPlanRenewed }),
];

const CHECKLIST_OPENED = tell({
  capability: 'MEDICARE_PLANNING_CENTER',
  subCapability: 'MEDICARE_PERSONALIZED_CHECKLIST',
  subSubCapability: 'HEADER_NAVIGATION',
});

/**
 * Looked up by the pressed key, not by navKey: RenewMyPlan, listed under Payments, gets the
 * renewal rule. A Map also finds nothing for names such as "constructor", which a plain object
 * would inherit.
 */
const KEY_RULES = new Map<string, KeyRule>([
  ['medicareEducation', medicarePage('medicare_education', 'Medicare Education', 'Medicare Education')],
  ['medicareProduct', medicarePage('medicare_products', 'Medicare Products', 'Medicare Plan Options')],
  [
    'medicareResources',
    medicarePage(
      'medicare_resources_and_tools',
      'Medicare Helpful Resources & Tools',
      'Medicare Resources & Tools',
    ),
  ],
  [
    'personalized_checklist',
    medicarePage(
      'age_in_checklist',
      'Personalized Checklist',
      'Medicare Personalized Checklist',
      CHECKLIST_OPENED,
    ),
  ],
  [
    'ageInHub',
    ({ navKey }) => [
      count('link_click', { cta_name: 'Medicare Planning Center', cta_type: 'navigation' }),
      open(navKey, { screen: 'ageInHub', routeParams: {} }),
    ],
  ],
  ['RenewMyPlan', renewal],
  ['RenewedMyPlan', renewal],
  ['Payments', ({ navKey }, params) => [countPress(navKey, 'Dashboard'), open(navKey, params)]],
  [
    'careManagement',
    (_target, _params, facts) => [
      countPress('careManagement', 'Dashboard'),
      ...followCareManagement({}, facts),
    ],
  ],
]);

/**
 * The provider type has to be dispatched before the page opens, so that the page finds it already
 * chosen.
 */
export const openPage = (name: string, params: object, { urgentCareCenters }: Facts): Step[] => [
  ...(name === 'urgentCare'
    ? [dispatch(changeProviderType({ value: URGENT_CARE, label: urgentCareCenters }))]
    : []),
  open(name, params),
];

const anyKey: KeyRule = ({ navKey }, params, facts) => openPage(navKey, params, facts);

/**
 * Opens the member's destination for a key; does nothing if their navigation doesn't have it. All names from
 * back ends go through here: links, cards and alerts, menus and tabs, editors' texts.
 */
export function followKey(key: string, params: object, facts: Facts): Step[] {
  const target = getNavigationKey(facts.navigation, key);
  // Callers rely on the empty list as the sign of a key that leads nowhere.
  if (!target) return [];
  const follow = KEY_RULES.get(key) ?? anyKey;
  // The entry's route is spread last and beats the caller's screen: "/appeals" becomes
  // "AppealsList". Without a route the caller's screen stays.
  return follow(target, { ...params, ...(target.route && { screen: target.route }) }, facts);
}

/** The same without counting the press, for callers that do it differently or not at all. */
export const followUncounted = (key: string, facts: Facts): Step[] =>
  followKey(key, {}, facts).filter(({ does }) => does !== 'count');
