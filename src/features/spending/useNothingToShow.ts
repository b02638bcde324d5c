import { useSelector } from 'react-redux';
import { hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';

/** Why a plan has no amounts: it hasn't begun to count them, or is over. */
export function useNothingToShow() {
  const texts = useTexts('deductibles');
  const hasEnded = useSelector(hasPlanEnded);
  return hasEnded
    ? { title: texts.ended, message: texts.endedMessage }
    : { title: texts.empty, message: texts.emptyMessage };
}
