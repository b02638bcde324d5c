import { useSelector } from 'react-redux';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { benefitCalls } from './calls';
import { getBenefitList } from './selectors';
import { benefits } from './state';

const ONCE = { takesHeld: true };

/**
 * Loads the plan's benefits and the people whom they are for, once per session. Selectors then read them, if there are
 * any.
 */
export function useBenefits() {
  const question = { language: useLanguage() };
  const init = useAnswer(benefits, benefitCalls.getBenefitsInit, question, ONCE);
  const people = useAnswer(benefits, benefitCalls.getBenefitsInitForRelationshipList, question, ONCE);
  const list = useAnswer(benefits, benefitCalls.benefitsRequest, question, ONCE);
  const categories = useSelector(getBenefitList);
  const retry = () => {
    for (const read of [list, ...[init, people].filter(({ state }) => state === 'failed')]) read.retry();
  };
  if (init.state !== 'shown') return { state: init.state, retry };
  // Waits for the people's names, which would push the page down if they appeared later.
  if (people.state === 'loading') return { state: people.state, retry };
  return { state: listState(list.state, list.answer?.memberBenefit, categories), retry };
}
