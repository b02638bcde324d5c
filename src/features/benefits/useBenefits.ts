import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { benefitCalls } from './calls';
import { benefits } from './state';

const ONCE = { takesHeld: true };

/** Everything that the plan covers, and for whom, asked for once in a session. The selectors have it then. */
export function useBenefits() {
  const question = { language: useLanguage() };
  const init = useAnswer(benefits, benefitCalls.getBenefitsInit, question, ONCE);
  const people = useAnswer(benefits, benefitCalls.getBenefitsInitForRelationshipList, question, ONCE);
  const isReady = init.state === 'shown';
  const { state, retry } = useAnswer(
    benefits,
    benefitCalls.benefitsRequest,
    isReady ? question : undefined,
    ONCE,
  );
  if (!isReady) return { state: init.state, retry: init.retry };
  // Names above the page would push it down.
  return { state: people.state === 'loading' ? people.state : state, retry };
}
