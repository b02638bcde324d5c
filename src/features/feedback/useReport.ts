import { useSending } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { Creator } from '@/slices/actions';
import type { layouts } from './screens';
import type { Filed } from './state';

/** As the plan counts what members choose in a report, by its words. */
export const CHOSEN = { capability: 'FEEDBACKLOOP_SUPPORT_RADIO', subCapability: 'SHARE_DETAILS' };

interface Report {
  isWritten: boolean;
  /** It went without its picture. */
  isPictureLost?: { current: boolean };
}

/** Sends a report once. Whoever leaves before loses nothing without being asked, and nothing is kept. */
export function useReport<Payload>(creator: Creator<Payload, Filed>, { isWritten, isPictureLost }: Report) {
  const texts = useTexts('feedback');
  const { returnTo } = useModule<typeof layouts.digital>();
  return useSending(creator, {
    isWritten,
    words: { sent: texts.sentTitle, refused: texts.notSent, unknown: texts.maybeSent },
    succeeded: filed => returnTo('genericSuccessScreen', { ...filed, isPictureLost: isPictureLost?.current }),
  });
}
