/*
 * Finds the first chosen slot whose day fails the network check, and shows a warning that names
 * the provider and a given day. The finder looks only at the day part of each slot and gives
 * undefined if they all pass. The banner checks nothing itself, so its caller decides when it
 * appears.
 */
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { TimeSlot } from '@/services/member/appointments';
import { fill } from '@/texts/fill';
import { type BookedProvider, isInNetworkOn } from '../provider';
import { dayOfSlot } from './words';

/** The first of the chosen days on which the plan doesn't pay this provider. */
export const unpaidDay = (provider: BookedProvider, times: readonly TimeSlot[]) =>
  times.map(dayOfSlot).find(day => !isInNetworkOn(provider, day));

export function NotInNetwork({ provider, day }: { provider: BookedProvider; day: string }) {
  const language = useLanguage();
  const { notInNetwork } = useTexts('appointmentScheduling');
  return (
    <MessageBanner level="warning">
      {fill(notInNetwork, {
        name: provider.providerDisplayName ?? '',
        day: formatDate(day, 'dayOfYear', { language }) ?? '',
      })}
    </MessageBanner>
  );
}
