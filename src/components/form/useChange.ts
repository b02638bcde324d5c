import { useState } from 'react';
import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import { useTexts } from '@/member/texts';
import { watchWhose } from '@/session/tokens';
import { whoIsSignedIn } from '@/session/whoIsSignedIn';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import type { GeneralTexts } from '@/texts/general';
import { showAlert } from '../feedback/showAlert';
import { useIsHere } from './useIsHere';
import { useUnsent } from './useUnsent';

interface Change {
  request: UnknownAction;
  /** Asks the plan how things stand. */
  look: UnknownAction;
  /** Whether they stand as the member wanted: asked where the plan's answer doesn't say so. */
  isDone: (root: object) => boolean;
}

/** Whether it was done, as far as the answer tells. One to an earlier try may tell of something that is gone by now. */
function endOf(outcome: Outcome | undefined) {
  if (outcome?.ended === 'succeeded') return outcome.isRepeated ? undefined : true;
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
  const [progress, setProgress] = useState(0);
  const [problem, setProblem] = useState<string>();
  /** Nobody knows yet how the last change ended. */
  const [isOpen, setOpen] = useState(false);
  const mayLeave = useUnsent(isSending ? 'sending' : isOpen ? 'unknown' : 'nothing');
  const isHere = useIsHere();

  /** Resolves to whether it was changed; to nothing when the member has left meanwhile, and is told elsewhere. */
  const change = async ({ request, look, isDone }: Change): Promise<boolean | undefined> => {
    setSending(true);
    setProgress(0);
    setProblem(undefined);
    const writer = whoIsSignedIn(store.getState());
    const isOver = watchWhose();
    /** Undefined while the plan doesn't tell. */
    const lookUp = async () =>
      (await ask(store, look)).ended === 'succeeded' ? isDone(store.getState()) : undefined;
    // What may have been changed already is not asked for a second time.
    const earlier = isOpen ? await lookUp() : false;
    const outcome = earlier === false ? await ask(store, request, { onProgress: setProgress }) : undefined;
    const said = endOf(outcome);
    // Once another plan is open, it would tell of that one.
    const stands = outcome && outcome.ended !== 'void' && !isOver() ? await lookUp() : earlier || undefined;
    if (whoIsSignedIn(store.getState()) !== writer) return undefined;
    // What is confirmed is done, also where the plan's lists and totals follow later.
    const isChanged = said || (stands ?? said);
    const failure = isChanged === undefined ? texts.changeNotKnown : texts.notChanged;
    if (!isHere.current) {
      // They were promised to hear how it ended.
      showAlert({ message: isChanged ? texts.changed : failure });
      return undefined;
    }
    setSending(false);
    setOpen(isChanged === undefined);
    if (isChanged !== undefined) mayLeave();
    if (!isChanged) setProblem(failure);
    return isChanged === true;
  };
  return {
    isSending,
    /** How much of it is on its way: 0 to 1. */
    progress: isSending ? progress : 0,
    /** Until the member has asked again, a form on the same page leaves the question at the way out to this one. */
    isUnknown: isOpen,
    problem,
    change,
    /** Call it before the page leaves by itself. */
    mayLeave,
  };
}

export type Changing = ReturnType<typeof useChange>;
