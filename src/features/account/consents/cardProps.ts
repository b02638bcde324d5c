import type { CommunicationPreferenceItem } from '@/member/account/preferences';
import type { Consents } from './useConsents';

/** What every card of consents is given. */
export interface ConsentCardProps {
  items: readonly CommunicationPreferenceItem[];
  consents: Consents;
}
