import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { Creator } from './actions';
import { ask } from './flowMiddleware';
import { useNewest } from './useNewest';

interface Reactions<Answer> {
  succeeded?: (answer: Answer) => unknown;
  /** Also when the delegate lacks the right: then without a failure. */
  failed?: (failure: unknown) => unknown;
}

/**
 * Sends a request and tells the screen how it ended: once, only for its own latest request, and not after it has
 * gone away.
 */
export function useOutcome<Payload, Answer>(creator: Creator<Payload, Answer>, reactions: Reactions<Answer>) {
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
    // What a screen does next belongs to the same press: until it is done, the button rests.
    if (outcome.ended === 'succeeded') await react.current.succeeded?.(outcome.answer as Answer);
    else await react.current.failed?.(outcome.failure);
  };
}
