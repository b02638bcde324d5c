import type { UnknownAction } from '@reduxjs/toolkit';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import type { GeneralTexts } from '@/texts/general';
import { showAlert } from '../feedback/showAlert';
import { useIsHere } from './useIsHere';
import { useUnsent } from './useUnsent';

interface Change {
  request: UnknownAction;
  /** Asks the plan how things stand. */
  look: UnknownAction;
  /** Whether they stand as the member wanted. Where that doesn't show, it counts whether the plan `saysSo`. */
  isDone: (root: object, saysSo: boolean) => boolean;
}

/** Whether it was done, as far as the answer tells. */
function endOf(outcome: Outcome | undefined) {
  if (outcome?.ended === 'succeeded') return true;
  return outcome?.ended === 'failed' && !outcome.isUnanswered ? false : undefined;
}

/**
 * Changes what the plan does for the member. Whether that arrived the plan tells, also when its answer was lost. Whoever
 * orders rather than changes something has `words` of their own.
 */
export function useChange(words?: Pick<GeneralTexts, 'changed' | 'notChanged' | 'changeNotKnown'>) {
  const texts = { ...useTexts('general'), ...words };
  const store = useStore<object>();
  const [isSending, setSending] = useState(false);
  const [problem, setProblem] = useState<string>();
  const mayLeave = useUnsent(isSending ? 'sending' : 'nothing');
  const isHere = useIsHere();
  /** Nobody knows yet how the last change ended. */
  const isOpen = useRef(false);

  /** Resolves to whether it was changed; to nothing when the member has left meanwhile, and is told elsewhere. */
  const change = async ({ request, look, isDone }: Change): Promise<boolean | undefined> => {
    setSending(true);
    setProblem(undefined);
    /** Undefined while the plan doesn't tell. */
    const lookUp = async (saysSo = false) =>
      (await ask(store, look)).ended === 'succeeded' ? isDone(store.getState(), saysSo) : undefined;
    // What may have been changed already is not asked for a second time.
    const earlier = isOpen.current ? await lookUp() : false;
    const outcome = earlier === false ? await ask(store, request) : undefined;
    // How things stand counts more than what an answer says of them.
    const isChanged = (earlier === false ? await lookUp(endOf(outcome)) : earlier) ?? endOf(outcome);
    const failure = isChanged === undefined ? texts.changeNotKnown : texts.notChanged;
    if (!isHere.current) {
      // They were promised to hear how it ended.
      if (outcome?.ended !== 'void') showAlert({ message: isChanged ? texts.changed : failure });
      return undefined;
    }
    setSending(false);
    isOpen.current = isChanged === undefined;
    mayLeave();
    if (!isChanged) setProblem(failure);
    return isChanged === true;
  };
  return { isSending, problem, change };
}

export type Changing = ReturnType<typeof useChange>;
