import { useTexts } from '@/member/texts';
import type { CardByMailAnswer } from '@/services/member/idCard';

export const daysToWait = (failure: unknown) =>
  (failure as CardByMailAnswer | undefined)?.daysUntilNewRequest;

/** The reason why no card will be sent: either one is already on its way, or the order never arrived. */
export function useRefusalWords() {
  const texts = useTexts('idCard');
  const { serviceError } = useTexts('general');
  return (failure: unknown) => {
    const days = daysToWait(failure);
    return days
      ? {
          title: texts.reqUpdate,
          message: [texts.requestCardError, days, texts.days].filter(Boolean).join(' '),
        }
      : { title: texts.mailFailed, message: serviceError };
  };
}
