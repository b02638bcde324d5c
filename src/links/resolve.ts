import type { CardHome } from './cardRules';
import { type CareManagementPress, followCareManagement } from './careManagementRules';
import type { Facts } from './facts';
import { followUncounted } from './keyRules';
import { followLink, type LinkPress } from './linkRules';
import { followShortcut, type ShortcutPress } from './shortcutRules';
import {
  count,
  countPress,
  type LinkOut,
  navigate,
  open,
  openAddress,
  type Step,
  tell,
  tellUsage,
} from './steps';
import { acceptedTerms, type TaskPress, taskAction } from './taskAction';
import type { UsageLabel } from './usageEvent';

/** A card or banner whose link may be an address, a phone number or a key. */
interface CardPress {
  link: string;
  type?: string;
  label?: string;
}

export interface OnboardingPress {
  /** A separate page, or a screen of the onboarding. */
  screen: 'assessments' | 'ageInHub' | 'careTeam' | 'AccountSetup' | 'Questionary' | 'HRA' | 'ExploreMyPlan';
  /** Set by the prompt, but not by the card. */
  type?: string;
  subScreen?: string;
  event?: UsageLabel;
}

/** Everything that members can press whose destination comes from a back end. */
export type Press =
  | ({ on: 'link' } & LinkPress)
  | ({ on: 'card' } & CardPress)
  | { on: 'alert'; link: string }
  /** In the menus, the tabs or a text by the plan's editors. */
  | { on: 'menu'; key: string }
  | ({ on: 'shortcut' } & ShortcutPress)
  | ({ on: 'task' } & TaskPress)
  | ({ on: 'acceptedTerms'; home: CardHome } & LinkOut)
  | ({ on: 'careManagement' } & CareManagementPress)
  | ({ on: 'onboarding' } & OnboardingPress)
  | { on: 'onboardingVideo' };

const isAddress = (link: string) => link.includes('http');

/** A key without an entry in the member's navigation is the name of a page. */
function followMenu(key: string, facts: Facts): Step[] {
  const steps = followUncounted(key, facts);
  return steps.length ? steps : [open<string>(key)];
}

function followCard({ link, type, label }: CardPress, facts: Facts): Step[] {
  const [scheme, contact = ''] = link.split(/:(.*)/s);
  return [
    ...tellUsage({ label, prefix: 'CTA_CARDS' }),
    countPress(link, type || 'Dashboard Carousal'),
    ...(isAddress(link)
      ? [navigate(type === 'preBill' ? 'preBillWeb' : 'WebViewPage', { responseURL: link })]
      : []),
    ...followUncounted(link, facts),
    ...(scheme === 'tel' ? [{ does: 'call', number: contact } as const] : []),
    ...(scheme === 'mailto' ? [{ does: 'mail', address: contact } as const] : []),
  ];
}

const followAlert = (link: string, facts: Facts): Step[] => [
  ...tellUsage({ label: 'ALERT BANNER CLICK' }),
  countPress(link, 'Dashboard Alerts'),
  ...(isAddress(link) ? [openAddress(link)] : []),
  ...followUncounted(link, facts),
];

const ONBOARDING_TASKS: Readonly<Record<string, string>> = {
  AccountSetup: 'Account Setup',
  Questionary: 'Health Survey',
  HRA: 'Health Survey',
  assessments: 'Health Survey',
  ExploreMyPlan: 'Explore My Plan',
};

function openOnboarding({ screen, type, subScreen }: OnboardingPress, { isCareEligible }: Facts): Step {
  if (screen === 'assessments') return navigate(screen, { type: 'openHRA' });
  if (screen === 'ageInHub') return navigate(screen, { type });
  if (screen === 'careTeam') return navigate(screen, { screen: subScreen });
  return navigate('unboxYourPlan', { screen, enableCareManagement: isCareEligible });
}

const openOnboardingVideo = ({ language }: Facts): Step[] => [
  count('cta_click', {
    cta_name: `1Onboarding+${language === 'en' ? 'English' : 'Spanish'}`,
    cta_location: 'dashboard',
  }),
  tell({ capability: 'DASHBOARD', subCapability: 'SUNDAYSKY', subSubCapability: 'ONBOARDING_VIDEO_CTA' }),
  navigate('dedicatedVideoPage', { screen: 'onboardingVideo', cta_location: 'Dashboard', showWebView: true }),
];

/** The steps that follow a press: where it leads, and what is counted and reported. */
export function resolve(press: Press, facts: Facts): Step[] {
  switch (press.on) {
    case 'link':
      return followLink(press, facts);
    case 'card':
      return followCard(press, facts);
    case 'alert':
      return followAlert(press.link, facts);
    case 'menu':
      return followMenu(press.key, facts);
    case 'shortcut':
      return followShortcut(press, facts);
    case 'task':
      return taskAction(press, facts);
    case 'acceptedTerms':
      return acceptedTerms(press, facts);
    case 'careManagement':
      return followCareManagement(press, facts);
    case 'onboarding':
      return [
        ...tellUsage(press.event),
        countPress(ONBOARDING_TASKS[press.screen] ?? '', press.type ? 'UBYP Modal' : 'UBYP Dashboard'),
        openOnboarding(press, facts),
      ];
    case 'onboardingVideo':
      return openOnboardingVideo(facts);
  }
}
