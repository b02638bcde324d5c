/*
 * Asks for one authorization and shapes the answer into two labelled rows, number and date
 * received, for `Details`.
 */
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { authorizationCalls } from '../calls/authorizationCalls';
import { claims } from '../state';
import type { Decided } from './Details';

/** One authorization, for `Details`. */
export function useAuthorization(claimid: string): Decided {
  const texts = useTexts('authorizations');
  const language = useLanguage();
  // The parameter's own name is the key of the request here, so renaming `claimid` changes what is
  // sent; `useAppeal` sends `claimId` instead.
  const reading = useAnswer(claims, authorizationCalls.getAuthorizations, { claimid });
  const { certnumber, recievedDate } = reading.answer?.data?.breakdown ?? {};
  return {
    type: 'authorizations',
    reading,
    breakdown: [
      [texts.number, certnumber],
      [texts.received, formatDate(recievedDate, 'long', { language })],
    ],
  };
}
