import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { Creator } from './actions';
import { ask } from './flowMiddleware';

interface Reactions<Answer> {
  succeeded?: (answer: Answer) => void;
  /** Also when the delegate lacks the right: then without a failure. */
  failed?: (failure: unknown) => void;
}

/**
 * Sends a request and tells the screen how it ended: once, only for its own latest request, and not after it has
 * gone away.
 */
export function useOutcome<Payload, Answer>(creator: Creator<Payload, Answer>, reactions: Reactions<Answer>) {
  const dispatch = useDispatch();
  const latest = useRef<unknown>(null);
  const react = useRef(reactions);
  useEffect(() => {
    react.current = reactions;
  });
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
    if (outcome.ended === 'succeeded') react.current.succeeded?.(outcome.answer as Answer);
    else react.current.failed?.(outcome.failure);
  };
}
