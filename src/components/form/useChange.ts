import type { UnknownAction } from '@reduxjs/toolkit';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { ask } from '@/slices/flowMiddleware';
import { useIsHere } from './useIsHere';
import { useUnsent } from './useUnsent';

interface Change {
  request: UnknownAction;
  /** Asks the plan how things stand. */
  look: UnknownAction;
  /** Whether they stand as the member wanted. */
  isDone: (root: object) => boolean;
}

/** Changes what the plan does for the member. Whether that arrived the plan tells, also when its answer was lost. */
export function useChange() {
  const texts = useTexts('general');
  const store = useStore<object>();
  const [isSending, setSending] = useState(false);
  const [problem, setProblem] = useState<string>();
  const mayLeave = useUnsent(isSending ? 'sending' : 'nothing');
  const isHere = useIsHere();
  /** Nobody knows yet how the last change ended. */
  const isOpen = useRef(false);

  /** Resolves to whether it was changed, as long as the screen is there. */
  const change = async ({ request, look, isDone }: Change): Promise<boolean> => {
    setSending(true);
    setProblem(undefined);
    /** Undefined while the plan doesn't tell. */
    const lookUp = async () =>
      (await ask(store, look)).ended === 'succeeded' ? isDone(store.getState()) : undefined;
    // What may have been changed already is not asked for a second time.
    const earlier = isOpen.current ? await lookUp() : false;
    const end = earlier === false ? (await ask(store, request)).ended : 'failed';
    const now = earlier === false ? await lookUp() : earlier;
    if (!isHere.current) return false;
    setSending(false);
    const isChanged = end === 'succeeded' || now === true;
    isOpen.current = !isChanged && now === undefined;
    mayLeave();
    if (!isChanged) setProblem(now === undefined ? texts.changeNotKnown : texts.notChanged);
    return isChanged;
  };
  return { isSending, problem, change };
}

export type Changing = ReturnType<typeof useChange>;
