import { useTrackPress } from '@/member/useTrackPress';
import { useModule } from '@/navigation/useModule';
import type { ConsentPress, TellConsent } from './cardProps';

const PLAN = 'COMMUNICATION_SETTINGS_MY_PLAN_MY_HEALTH_MY_SERVICES';

/** The names in the plan's log for switching a consent on and off. */
const EVENTS: Readonly<Partial<Record<ConsentPress, readonly [on: string, off: string]>>> = {
  paperless: ['PAPERLESS_SETTINGS_ON', 'PAPERLESS_SETTINGS_OFF'],
  planEmail: [`${PLAN}_EMAIL`, `${PLAN}_EMAIL`],
  planText: [`${PLAN}_PHONE`, `${PLAN}_PHONE`],
  calls: ['SALES_MARKETING_ON', 'SALES_MARKETING_OFF'],
};

/** Logs the member's choices on the account's current page. The `digital` generation has no log. */
export function useConsentLog() {
  const trackPress = useTrackPress();
  const { layout } = useModule();
  const log = (subSubCapability?: string) => {
    if (subSubCapability && layout !== 'digital')
      trackPress({
        capability: 'MY_ACCOUNT',
        subCapability: 'COMMUNICATION_PREFERENCES_LANDINGPAGE',
        subSubCapability,
      });
  };
  const tell: TellConsent = (press, isOn) => log(EVENTS[press]?.[isOn ? 0 : 1]);
  return { tell, tellOfContacts: () => log('COMMUNICATION_PREFERENCES_CONTACT_INFORMATION') };
}
