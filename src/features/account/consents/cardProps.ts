import type { CommunicationPreferenceItem } from '@/member/account/preferences';
import type { Consents } from './useConsents';

/** The consents that a member can switch on the cards. Each page with these cards has its own log. */
export type ConsentPress = 'paperless' | 'planEmail' | 'planText' | 'calls' | 'partnerEmail' | 'partnerPhone';
export type TellConsent = (press: ConsentPress, isOn: boolean) => void;

/** The props of every consent card. */
export interface ConsentCardProps {
  items: readonly CommunicationPreferenceItem[];
  consents: Consents;
  /** Reports the member's choices, for the page's log. */
  tell: TellConsent;
  /** Opens the page on which addresses and numbers are changed and confirmed. */
  openContacts: () => void;
}
