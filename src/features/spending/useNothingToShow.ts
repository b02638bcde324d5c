import { useSelector } from 'react-redux';
import { hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';

/** The text for a plan without amounts: either it hasn't started counting them yet, or it has ended. */
export function useNothingToShow() {
  const texts = useTexts('deductibles');
  const hasEnded = useSelector(hasPlanEnded);
  return hasEnded
    ? { title: texts.ended, message: texts.endedMessage }
    : { title: texts.empty, message: texts.emptyMessage };
}
