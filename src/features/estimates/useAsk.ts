import { useDispatch } from 'react-redux';
import type { UnknownAction } from 'redux';
import { useIsHere } from '@/components/form/useIsHere';
import type { Brings } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';

/**
 * Makes a request whose answer the page needs before it can continue. Resolves to undefined if the member has left the
 * page or made another request since.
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
