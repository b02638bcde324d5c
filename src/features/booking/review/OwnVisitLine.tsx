/*
 * Shows what is stored about the member's own visit with one doctor, as up to two banners.
 * useOwnVisit reads the note from the device, and the same read is handed to useOnReturn to
 * refresh it. Times still without an answer go into a warning, the others into a plain banner, and
 * the wording depends on whether the office takes requests or bookings.
 */
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useOnReturn } from '@/navigation/useOnReturn';
import type { TimeSlot } from '@/services/member/appointments';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { fill } from '@/texts/fill';
import { bookedProvider, isAskedFor } from '../provider';
import { slotInWords } from '../time/words';
import { useOwnVisit } from './useOwnVisit';

/** On a doctor's page: the member's visit there, or the times from which the office will choose. */
export function OwnVisitLine({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('appointmentScheduling');
  const language = useLanguage();
  const booked = bookedProvider(provider);
  const { visit, read } = useOwnVisit(booked);
  useOnReturn(() => void read());
  // Covers both undefined while loading and null when no time lies ahead.
  if (!visit) return null;
  const isWish = isAskedFor(booked);
  // An empty list gives an empty string, which leaves out its banner below.
  const inWords = (times: readonly TimeSlot[]) => times.map(slot => slotInWords(slot, language)).join('; ');
  const unanswered = inWords(visit.unanswered);
  const time = inWords(visit.times);
  return (
    <>
      {unanswered ? (
        <MessageBanner level="warning">
          {`${isWish ? texts.unknownWishesTitle : texts.unknownTitle}: ${unanswered}`}
        </MessageBanner>
      ) : null}
      {time ? <MessageBanner>{fill(isWish ? texts.ownWish : texts.ownVisit, { time })}</MessageBanner> : null}
    </>
  );
}
