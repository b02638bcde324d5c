import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { ask } from '@/slices/flowMiddleware';

/**
 * Asks before the page leads on, where one question follows from another. Resolves to nothing when that no longer
 * matters: the member has left the page meanwhile, or asked anew.
 */
export function useAsk() {
  const dispatch = useDispatch();
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  return async <Answer>(request: UnknownAction) => {
    const outcome = await ask({ dispatch }, request);
    if (!isHere.current || outcome.ended === 'void' || outcome.isOvertaken) return undefined;
    return outcome.ended === 'succeeded'
      ? { isDone: true as const, answer: outcome.answer as Answer | null }
      : { isDone: false as const };
  };
}
