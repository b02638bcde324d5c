import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useOnReturn } from '@/navigation/useOnReturn';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { fill } from '@/texts/fill';
import { bookedProvider, isAskedFor } from '../provider';
import { slotInWords } from '../time/words';
import { useOwnVisit } from './useOwnVisit';

const TEXTS = { booked: 'ownVisit', askedFor: 'ownWish' } as const;

/** On a doctor's page: the member's visit there, or the times from which the office will choose. */
export function OwnVisitLine({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('appointmentScheduling');
  const language = useLanguage();
  const booked = bookedProvider(provider);
  const { visit, read } = useOwnVisit(booked);
  useOnReturn(() => void read());
  if (!visit) return null;
  const time = visit.times.map(slot => slotInWords(slot, language)).join('; ');
  if (visit.state === 'unanswered') {
    const title = isAskedFor(booked) ? texts.unknownWishesTitle : texts.unknownTitle;
    return <MessageBanner level="warning">{`${title}: ${time}`}</MessageBanner>;
  }
  return <MessageBanner>{fill(texts[TEXTS[visit.state]], { time })}</MessageBanner>;
}
