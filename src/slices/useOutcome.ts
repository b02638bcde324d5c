import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { Creator } from './actions';
import { ask } from './flowMiddleware';
import { useNewest } from './useNewest';

interface Reactions<Answer, Failure> {
  succeeded?: (answer: Answer | null) => unknown;
  /** Also called when the delegate lacks the right, then without a failure. */
  failed?: (failure: Failure | undefined) => unknown;
}

/**
 * Sends a request and tells the screen how it ended: once, only for its own latest request, and never after
 * it has unmounted.
 */
export function useOutcome<Payload, Answer, Failure>(
  creator: Creator<Payload, Answer, Failure>,
  reactions: Reactions<Answer, Failure>,
) {
  const dispatch = useDispatch();
  const latest = useRef<unknown>(null);
  const react = useNewest(reactions);
  useEffect(
    () => () => {
      latest.current = null;
    },
    [],
  );

  return async (...payload: Parameters<Creator<Payload>>) => {
    const own = {};
    latest.current = own;
    const outcome = await ask({ dispatch }, creator(...payload));
    if (latest.current !== own || outcome.ended === 'void') return;
    // What the screen does next belongs to the same press: the button stays disabled until it is done.
    if (outcome.ended === 'succeeded') await react.current.succeeded?.(outcome.answer);
    else await react.current.failed?.(outcome.failure);
  };
}
