import { useState } from 'react';
import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useUnsent } from '@/components/form/useUnsent';
import { watchWhose } from '@/session/tokens';
import { whoIsSignedIn } from '@/session/whoIsSignedIn';
import { ask } from '@/slices/flowMiddleware';
import { type CareTeam, endOfChange } from './endOfChange';

interface Change {
  request: UnknownAction;
  isDone: (team: CareTeam) => boolean | undefined;
  words: Record<'done' | 'failed' | 'refused' | 'unknown', string>;
  /** Shows the success on the page itself, if the member is still there. */
  tell: (message: string) => void;
}

/**
 * Changes the member's own care team. Members who leave the page meanwhile are told that the change continues, and
 * later how it ended.
 */
export function useTeamChange() {
  const store = useStore<object>();
  const [underWay, setUnderWay] = useState(0);
  const mayLeave = useUnsent(underWay ? 'sending' : 'nothing');
  const isHere = useIsHere();

  /** Resolves to whether the change was made. */
  const change = async ({ request, isDone, words, tell }: Change) => {
    const writer = whoIsSignedIn(store.getState());
    setUnderWay(others => others + 1);
    const isOver = watchWhose();
    const outcome = await ask(store, request);
    const end = isOver() ? 'void' : await endOfChange(store, outcome, isDone);
    setUnderWay(others => others - 1);
    if (whoIsSignedIn(store.getState()) !== writer) return false;
    if (end === 'done' && isHere.current) tell(words.done);
    // After a switch to another plan, the outcome can't be checked any more.
    else showAlert({ message: words[end === 'void' ? 'unknown' : end] });
    return end === 'done';
  };
  return { change, mayLeave };
}
