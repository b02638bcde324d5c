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
  /** Tells of the success on the page itself, while the member is still there. */
  tell: (message: string) => void;
}

/** Changes the member's own care team. Whoever leaves meanwhile learns that it goes on, and in the end what became of it. */
export function useTeamChange() {
  const store = useStore<object>();
  const [underWay, setUnderWay] = useState(0);
  const mayLeave = useUnsent(underWay ? 'sending' : 'nothing');
  const isHere = useIsHere();

  /** Resolves to whether it was done. */
  const change = async ({ request, isDone, words, tell }: Change) => {
    const writer = whoIsSignedIn(store.getState());
    setUnderWay(others => others + 1);
    const isOver = watchWhose();
    const outcome = await ask(store, request);
    const end = isOver() ? 'void' : await endOfChange(store, outcome, isDone);
    setUnderWay(others => others - 1);
    if (whoIsSignedIn(store.getState()) !== writer) return false;
    if (end === 'done' && isHere.current) tell(words.done);
    // With another plan open nobody can look any more.
    else showAlert({ message: words[end === 'void' ? 'unknown' : end] });
    return end === 'done';
  };
  return { change, mayLeave };
}
