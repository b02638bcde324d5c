import { useState } from 'react';
import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import { useTexts } from '@/member/texts';
import { watchWhose } from '@/session/tokens';
import { whoIsSignedIn } from '@/session/whoIsSignedIn';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import type { GeneralTexts } from '@/texts/general';
import { showAlert } from '../feedback/showAlert';
import { forgetLateChange, noteLateChange } from '../page/OldAnswers';
import { useIsHere } from './useIsHere';
import { useUnsent } from './useUnsent';

interface Change {
  request: UnknownAction;
  /** The request that fetches the current state from the plan. */
  look: UnknownAction;
  /** Whether that state is what the member wanted. Used if the plan's answer doesn't say so. */
  isDone: (root: object) => boolean;
}

/** Whether it was done, if the answer says so. */
function endOf(outcome: Outcome | undefined) {
  if (outcome?.ended === 'succeeded') return true;
  const isRefused = outcome?.ended === 'refused' || (outcome?.ended === 'failed' && !outcome.isUnanswered);
  return isRefused ? false : undefined;
}

/**
 * Changes something that the plan does for the member. Even if the answer gets lost, the plan is asked
 * whether the change has arrived. For an order rather than a change, pass other `words`.
 */
export function useChange(words?: Pick<GeneralTexts, 'changed' | 'notChanged' | 'changeNotKnown'>) {
  const texts = { ...useTexts('general'), ...words };
  const store = useStore<object>();
  const [isSending, setSending] = useState(false);
  const [progress, setProgress] = useState(0);
  const [problem, setProblem] = useState<string>();
  /** The outcome of the last change is still unknown. */
  const [isOpen, setOpen] = useState(false);
  const mayLeave = useUnsent(isSending ? 'sending' : isOpen ? 'unknown' : 'nothing');
  const isHere = useIsHere();

  /**
   * Resolves to whether it was changed; null if that isn't known yet, and undefined if the member has left meanwhile
   * and is told elsewhere.
   */
  const change = async ({ request, look, isDone }: Change): Promise<boolean | null | undefined> => {
    setSending(true);
    setProgress(0);
    setProblem(undefined);
    forgetLateChange();
    const writer = whoIsSignedIn(store.getState());
    const isOver = watchWhose();
    /** Undefined if the plan doesn't answer. */
    const lookUp = async () =>
      (await ask(store, look)).ended === 'succeeded' ? isDone(store.getState()) : undefined;
    // If the last change may have worked, check that first instead of sending it again.
    const earlier = isOpen ? await lookUp() : false;
    const options = { onProgress: setProgress, isListed: lookUp };
    const outcome = earlier === false ? await ask(store, request, options) : undefined;
    const said = endOf(outcome);
    // If another plan is open by now, the answer would be about that one.
    const stands = outcome && outcome.ended !== 'void' && !isOver() ? await lookUp() : earlier || undefined;
    if (whoIsSignedIn(store.getState()) !== writer) return undefined;
    // The plan's lists and totals may be updated later: they can confirm a change, but not deny it.
    const isChanged = stands || said;
    const failure = isChanged === undefined ? texts.changeNotKnown : texts.notChanged;
    if (!isHere.current) {
      // The member has left the page, but was promised to hear the outcome.
      showAlert({ message: isChanged ? texts.changed : failure });
      return undefined;
    }
    setSending(false);
    setOpen(isChanged === undefined);
    if (isChanged !== undefined) mayLeave();
    if (!isChanged) setProblem(failure);
    // The caller may now close its page, and then the one below has to say so.
    else if (!stands) setTimeout(() => noteLateChange(texts.changed, lookUp));
    return isChanged ?? null;
  };
  return {
    isSending,
    /** The progress of the upload, from 0 to 1. */
    progress: isSending ? progress : 0,
    /** True until the member has checked. Meanwhile, a form on the same page needn't ask before it closes. */
    isUnknown: isOpen,
    problem,
    change,
    /** Call it before the page closes itself. */
    mayLeave,
  };
}

export type Changing = ReturnType<typeof useChange>;
