import { useSelector } from 'react-redux';
import { getCurrentSelectedContract } from '@/member/contracts';
import { phaseOf } from '@/member/planRules';
import { useTexts } from '@/member/texts';

/** Why a plan has no amounts: it hasn't begun to count them, or is over. */
export function useNothingToShow() {
  const texts = useTexts('deductibles');
  const hasEnded = useSelector((root: object) => phaseOf(getCurrentSelectedContract(root) ?? {}) === 'ended');
  return hasEnded
    ? { title: texts.ended, message: texts.endedMessage }
    : { title: texts.empty, message: texts.emptyMessage };
}
