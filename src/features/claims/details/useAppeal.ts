/*
 * Asks for one appeal by its id and shapes the answer into labelled rows for `Details`.
 */
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { appealCalls } from '../calls/appealCalls';
import { claims } from '../state';
import type { Decided } from './Details';

/** One appeal, for `Details`. */
export function useAppeal(claimId: string): Decided {
  const texts = useTexts('appeals');
  const language = useLanguage();
  const reading = useAnswer(claims, appealCalls.getAppealDetails, { claimId });
  // With no answer yet the fallback is an empty object, so the four fields come out undefined
  // instead of throwing, and the rows keep their labels and order meanwhile.
  const { appealNumber, claimNumber, receivedDate, decisionDate } = reading.answer?.data?.breakdown ?? {};
  return {
    type: 'appeals',
    reading,
    claimNumber,
    breakdown: [
      [texts.number, appealNumber],
      [texts.claimNumber, claimNumber],
      [texts.received, formatDate(receivedDate, 'long', { language })],
      [texts.decided, formatDate(decisionDate, 'long', { language })],
    ],
  };
}
