import { useSelector } from 'react-redux';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { benefitCalls } from './calls';
import { getBenefitList } from './selectors';
import { benefits } from './state';

const ONCE = { takesHeld: true };

/** Everything that the plan covers, and for whom, asked for once in a session. The selectors have it then, if it is any. */
export function useBenefits() {
  const question = { language: useLanguage() };
  const init = useAnswer(benefits, benefitCalls.getBenefitsInit, question, ONCE);
  const people = useAnswer(benefits, benefitCalls.getBenefitsInitForRelationshipList, question, ONCE);
  const isReady = init.state === 'shown';
  const { state, answer, retry } = useAnswer(benefits, benefitCalls.benefitsRequest, question, ONCE);
  const categories = useSelector(getBenefitList);
  if (!isReady) return { state: init.state, retry: init.retry };
  // Names above the page would push it down.
  if (people.state === 'loading') return { state: people.state, retry };
  return { state: listState(state, answer?.memberBenefit, categories), retry };
}
