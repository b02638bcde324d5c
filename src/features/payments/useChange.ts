import type { UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { useUnsent } from '@/components/form/useUnsent';
import { useTexts } from '@/member/texts';
import { ask } from '@/slices/flowMiddleware';
import { useIsHere } from './useIsHere';

interface Change {
  request: UnknownAction;
  /** Asks the plan how things stand. */
  look: UnknownAction;
  /** Whether they stand as the member wanted. */
  isDone: (root: object) => boolean;
}

/** Changes what the plan does for the member. Whether that arrived the plan tells, also when its answer was lost. */
export function useChange() {
  const texts = useTexts('payments');
  const store = useStore<object>();
  const [isSending, setSending] = useState(false);
  const [problem, setProblem] = useState<string>();
  const mayLeave = useUnsent(isSending ? 'sending' : 'nothing');
  const isHere = useIsHere();

  /** Resolves to whether it was changed, as long as the screen is there. */
  const change = async ({ request, look, isDone }: Change): Promise<boolean> => {
    setSending(true);
    setProblem(undefined);
    const { ended } = await ask(store, request);
    const looked = await ask(store, look);
    if (!isHere.current) return false;
    setSending(false);
    const isKnown = looked.ended === 'succeeded';
    const isChanged = ended === 'succeeded' || (isKnown && isDone(store.getState()));
    mayLeave();
    if (!isChanged) setProblem(isKnown ? texts.notChanged : texts.changeNotKnown);
    return isChanged;
  };
  return { isSending, problem, change };
}

export type Changing = ReturnType<typeof useChange>;
