import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { Creator } from '@/slices/actions';
import type { layouts } from './screens';
import type { Filed } from './state';

/** The names in the log for the member's choices in a report. */
export const CHOSEN = { capability: 'FEEDBACKLOOP_SUPPORT_RADIO', subCapability: 'SHARE_DETAILS' };

interface Report {
  isWritten: boolean;
  /** Set if the report was sent without its screenshot. */
  isPictureLost?: { current: boolean };
}

/** Sends a report only once. Members who leave before that are asked first, and nothing is stored. */
export function useReport<Payload>(creator: Creator<Payload, Filed>, { isWritten, isPictureLost }: Report) {
  const texts = useTexts('feedback');
  const { returnTo } = useModule<typeof layouts.digital>();
  return useSending(creator, {
    isWritten,
    words: { sent: texts.sentTitle, refused: texts.notSent, unknown: texts.maybeSent },
    succeeded: filed => returnTo('genericSuccessScreen', { ...filed, isPictureLost: isPictureLost?.current }),
  });
}
