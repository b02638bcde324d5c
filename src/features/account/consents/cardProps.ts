import type { CommunicationPreferenceItem } from '@/member/account/preferences';
import type { Consents } from './useConsents';

/** What a member gives or takes back on the cards. Each page that shows them has a log of its own. */
export type ConsentPress = 'paperless' | 'planEmail' | 'planText' | 'calls' | 'partnerEmail' | 'partnerPhone';
export type TellConsent = (press: ConsentPress, isOn: boolean) => void;

/** What every card of consents is given. */
export interface ConsentCardProps {
  items: readonly CommunicationPreferenceItem[];
  consents: Consents;
  /** Hears what the member does here, for the page's log. */
  tell: TellConsent;
  /** The way to where addresses and numbers are changed and confirmed. */
  openContacts: () => void;
}
