import { useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { getOnlyTransactionId } from '@/services/transaction';
import type { Creator } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';
import { showAlert } from '../feedback/showAlert';
import { useIsHere } from './useIsHere';
import { type Keeping, type Question, useUnsent } from './useUnsent';

/** `unknown`: no answer came. It may have arrived. */
export type SendingState = 'writing' | 'sending' | 'refused' | 'unknown' | 'sent';

interface Sending<Answer> {
  /** Whether there is something that leaving would lose. */
  isWritten: boolean;
  /** What a member reads who has left meanwhile. */
  words: { sent: string; refused: string; unknown: string };
  /** Whether the back end took it, where an answer alone doesn't say so; nothing where this one doesn't either. */
  accepts?: (answer: Answer) => boolean | undefined;
  /** Whether it may have arrived although the back end says that something failed. */
  mayHaveArrived?: (failure: unknown) => boolean;
  succeeded?: (answer: Answer) => void;
  /** `failure` is the answer itself where `accepts` has turned it down. */
  failed?: (failure: unknown, end: 'refused' | 'unknown') => void;
  /** When the member has left meanwhile; else they read the words. */
  left?: (end: 'sent' | 'refused' | 'unknown') => void;
  /** Offered to a member who leaves before it is sent. */
  keeping?: Keeping;
  /** Asked instead of the usual question before what is written is lost. */
  question?: Question;
  /** The member gives the page up, whatever becomes of what they wrote. */
  onLeave?: () => void;
  /** Looks whether it has arrived after all. Without it, the same is sent again under the same number. */
  hasArrived?: () => Promise<boolean | undefined>;
}

/**
 * The one way to send what a member has written. While it is under way the form's fields rest (`isResting`), and a
 * second press does nothing. Where no answer comes, nobody claims that it was not sent: `findOut` tells, and can't send
 * it twice.
 */
export function useSending<Payload, Answer>(creator: Creator<Payload, Answer>, sending: Sending<Answer>) {
  const dispatch = useDispatch();
  const [state, setState] = useState<SendingState>('writing');
  const [progress, setProgress] = useState(0);
  const attempt = useRef<{ payload: Payload; transactionId: string } | null>(null);
  const isRunning = useRef(false);
  const isHere = useIsHere();

  const isResting = state === 'sending' || state === 'unknown';
  const held = state === 'unknown' ? 'unknown' : 'written';
  const mayLeave = useUnsent(
    state === 'sending' ? state : sending.isWritten && state !== 'sent' ? held : 'nothing',
    sending.keeping,
    sending.onLeave,
    { question: sending.question },
  );

  const settle = useEffectEvent((end: Exclude<SendingState, 'writing' | 'sending'>, tell: () => void) => {
    isRunning.current = false;
    if (end !== 'unknown') attempt.current = null;
    if (!isHere.current) return sending.left ? sending.left(end) : showAlert({ message: sending.words[end] });
    if (end === 'sent') mayLeave();
    setState(end);
    tell();
  });

  const run = async () => {
    const { payload, transactionId } = attempt.current ?? {};
    isRunning.current = true;
    Keyboard.dismiss();
    setState('sending');
    setProgress(0);
    const request = creator(...([payload] as Parameters<typeof creator>));
    const outcome = await ask({ dispatch }, request, { transactionId, onProgress: setProgress });
    if (outcome.ended === 'void') return;
    const fail = (end: 'refused' | 'unknown', failure?: unknown) =>
      settle(end, () => sending.failed?.(failure, end));
    if (outcome.ended !== 'succeeded') {
      const isUnknown = outcome.isUnanswered || sending.mayHaveArrived?.(outcome.failure);
      return fail(isUnknown ? 'unknown' : 'refused', outcome.failure);
    }
    const answer = outcome.answer as Answer;
    const isAccepted = sending.accepts ? sending.accepts(answer) : true;
    if (isAccepted) settle('sent', () => sending.succeeded?.(answer));
    else fail(isAccepted === false ? 'refused' : 'unknown', answer);
  };

  return {
    state,
    isResting,
    /** Call it before the page leaves by itself. */
    mayLeave,
    /** How much of it is on its way: 0 to 1. */
    progress,
    send(payload: Payload) {
      if (isRunning.current || state === 'unknown') return;
      attempt.current = { payload, transactionId: getOnlyTransactionId() };
      return run();
    },
    /** After `unknown`. */
    async findOut() {
      if (isRunning.current || !attempt.current) return;
      isRunning.current = true;
      const hasArrived = await sending.hasArrived?.();
      if (hasArrived) settle('sent', () => sending.succeeded?.(null as Answer));
      else if (hasArrived === false) settle('refused', () => sending.failed?.(undefined, 'refused'));
      else if (sending.hasArrived) isRunning.current = false;
      else await run();
    },
  };
}
