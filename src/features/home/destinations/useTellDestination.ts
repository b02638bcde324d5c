import { useSelector } from 'react-redux';
import { fetchEvent } from '@/member/links/medcNavEvents';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useExperience } from '@/member/useExperience';
import { sendEvent } from '@/services/analytics';
import type { NavigationItem } from '@/services/member/configuration';
import type { EventRecord } from '@/services/member/session';
import { settings } from '@/session/settings';
import type { RewardsTexts } from '@/texts/rewards';
import { countRewards, useHomeEvents } from '../useHomeEvents';

const record = (capability: string, subCapability: string, subSubCapability: string): EventRecord => ({
  capability,
  subCapability,
  subSubCapability,
});

const REWARDS_CTA = new Map<string, keyof RewardsTexts>([
  ['commercialRewards', 'myRewardsCTA'],
  ['rewardsRedemption', 'redeemRewardsCTA'],
  ['myHealthyActivities', 'myHealthyActivitiesCTA'],
  ['rewardsHistory', 'rewardsHistoryCTA'],
  ['discountPrograms', 'vaska365DiscountProgramsCTA'],
]);

const PRIOR_AUTHORIZATIONS = 'UNDERSTANDING_PRIOR_AUTHS';

const DOLLARS_CARD = record('COVERAGE', 'NAVIGATION', 'VASKA_DOLLARS_CARD_OTC_CATALOG');

const RECORDS = new Map<string, EventRecord>([
  ['preApproval', record('AUTHORIZATIONS', 'HEADER_NAVIGATION', PRIOR_AUTHORIZATIONS)],
  ['pharmacyBenefits', record('GET_CARE', 'Navigation', 'PHARMACY_RESOURCES')],
  ['dentalEducation', record('GET_CARE', 'Navigation', 'DENTAL_RESOURCES')],
  ['HealthyVaskaRewards', record('REWARDS', 'HEALTHY_VASKA_REWARDS', 'NAVIGATION')],
  ['vaskaDollarsCard', DOLLARS_CARD],
]);

const AUTHORIZATIONS = 'PREAPPROVED_AUTHORIZATIONS';

const GROUP_RECORDS = new Map<string, EventRecord>([
  ['Coverage', record('MY_PLAN', 'COST_AND_FINANCIALS', 'COVERAGE')],
  ['Cobertura', record('MY_PLAN', 'COST_AND_FINANCIALS', 'COVERAGE')],
  ['Costs & Financials', record('DASHBOARD', 'MY_PLAN', 'COST_AND_FINANCIALS')],
  ['Costos y finanzas', record('DASHBOARD', 'MY_PLAN', 'COST_AND_FINANCIALS')],
]);

/** Logs where members go from the home's quick links. */
export function useTellDestination() {
  const rewards = useTexts('rewards');
  const isMedicare = useSelector(getOrvStatus);
  const language = useSelector((root: object) => settings.read(root).languagePreference);

  const { tell, countLink } = useHomeEvents();
  const { sendExperience } = useExperience('Payments');
  const tellNavigation = (key: string) => {
    const event = fetchEvent(key);
    if (isMedicare && key.toLowerCase() === 'preapproval') {
      tell(event && { ...event, subCapability: 'HEADER_NAVIGATION', subSubCapability: PRIOR_AUTHORIZATIONS });
      sendEvent('link_text', {
        link_type: 'navigation',
        link_text: 'Understanding Prior Authorizations',
        screen_language: language,
      });
      return;
    }
    tell(event);
    if (!isMedicare && event?.subCapability === AUTHORIZATIONS)
      sendEvent('My Claims', event.capability, AUTHORIZATIONS);
  };
  const countCard = (key: string, title: string) => {
    if (key === 'HealthyVaskaRewards') countRewards('NAVIGATION');
    if (key === 'vaskaDollarsCard') countLink(DOLLARS_CARD, title, { language: undefined });
  };

  return {
    group: (title: string) => tell(GROUP_RECORDS.get(title)),
    entry: ({ key }: NavigationItem, title: string) => {
      const cta = REWARDS_CTA.get(key);
      const cta_type = cta ? rewards[cta] : '';
      sendEvent('cta_click', { cta_name: cta ? `${rewards.totalUniqueclicks} ${cta_type}` : '', cta_type });
      tellNavigation(key);
      tell(RECORDS.get(key));
      countCard(key, title);
    },
    partner: (url: string, name: string) => {
      if (name === rewards.vaska365)
        sendExperience({
          eventType: 'vaska_365_sso',
          name: 'vaska_365',
          type: 'exit',
          region: 'member_account',
          url,
        });
    },
  };
}
