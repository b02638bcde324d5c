import { useDispatch } from 'react-redux';
import type { UnknownAction } from 'redux';
import { useIsHere } from '@/components/form/useIsHere';
import type { Brings } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';

/**
 * Asks before the page leads on, where one question follows from another. Resolves to nothing when that no longer
 * matters: the member has left the page meanwhile, or asked anew.
 */
export function useAsk() {
  const dispatch = useDispatch();
  const isHere = useIsHere();
  return async <Answer>(request: UnknownAction & Brings<Answer, unknown>) => {
    const outcome = await ask({ dispatch }, request);
    if (!isHere.current || outcome.ended === 'void' || outcome.isOvertaken) return undefined;
    return outcome.ended === 'succeeded'
      ? { isDone: true as const, answer: outcome.answer }
      : { isDone: false as const };
  };
}
