import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { getOnlyTransactionId } from '@/services/transaction';
import { whoIsSignedIn } from '@/session/whoIsSignedIn';
import type { Brings, Creator, PayloadAction } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';
import { openWrite } from '@/slices/openWrites';
import { useNewest } from '@/slices/useNewest';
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
  /**
   * Only where a good answer means different things to different pages: whether this one is a yes, and nothing where it
   * says neither yes nor no. What means "done" everywhere stands in the call's row.
   */
  accepts?: (answer: Answer | null) => boolean | undefined;
  /** Also where a refusal doesn't say that an earlier try did not arrive. */
  mayHaveArrived?: (failure: unknown) => boolean;
  /**
   * What else the same press has to send: it leaves with or without the page, and only then somebody is told. False where
   * some of it could not leave any more.
   */
  goesOn?: () => Promise<boolean>;
  succeeded?: (answer: Answer | null) => void;
  /** `failure` is the answer itself where `accepts` has turned it down. */
  failed?: (end: 'refused' | 'unknown', failure?: unknown) => void;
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
  /**
   * Where it is sent again: whether the plan's list has it. Asked after a "done" that may tell of an earlier try, and of
   * something that is gone by now.
   */
  isListed?: () => Promise<boolean | undefined>;
}

interface Attempt<Answer> {
  request: PayloadAction & Brings<Answer, unknown>;
  transactionId: string;
  /** It has left before. */
  isRepeated?: boolean;
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * The one way to send what a member has written. While it is under way the form's fields rest (`isResting`), and a
 * second press does nothing. Where no answer comes, nobody claims that it was not sent: `findOut` tells, and can't send
 * it twice.
 */
export function useSending<Payload, Answer>(creator: Creator<Payload, Answer>, sending: Sending<Answer>) {
  const store = useStore<object>();
  const [state, setState] = useState<SendingState>('writing');
  const [progress, setProgress] = useState(0);
  const attempt = useRef<Attempt<Answer> | null>(null);
  const isRunning = useRef(false);
  const writer = useRef<string | null>(null);
  const isHere = useIsHere();

  const isResting = state === 'sending' || state === 'unknown';
  const held = state === 'unknown' ? 'unknown' : 'written';
  const mayLeave = useUnsent(
    state === 'sending' ? state : sending.isWritten && state !== 'sent' ? held : 'nothing',
    { keeping: sending.keeping, onLeave: sending.onLeave, question: sending.question },
  );

  const begin = () => {
    isRunning.current = true;
    writer.current = whoIsSignedIn(store.getState());
  };
  const settle = useNewest((end: Exclude<SendingState, 'writing' | 'sending'>, tell: () => void) => {
    isRunning.current = false;
    // Whoever has signed out must not be told, nor who came after them.
    if (whoIsSignedIn(store.getState()) !== writer.current) return;
    if (end !== 'unknown') attempt.current = null;
    // Also who has left finds the form empty then, and else what they wrote.
    if (end === 'sent') mayLeave();
    if (!isHere.current) return sending.left ? sending.left(end) : showAlert({ message: sending.words[end] });
    setState(end);
    tell();
  });

  const finish = async (answer: Answer | null) => {
    const isWhole = (await sending.goesOn?.()) ?? true;
    if (isWhole) settle.current('sent', () => sending.succeeded?.(answer));
    else settle.current('unknown', () => sending.failed?.('unknown', answer));
  };
  const run = async ({ request, ...number }: Attempt<Answer>) => {
    begin();
    Keyboard.dismiss();
    setState('sending');
    setProgress(0);
    const outcome = await ask(store, request, { ...number, onProgress: setProgress });
    const fail = (end: 'refused' | 'unknown', failure?: unknown) =>
      settle.current(end, () => sending.failed?.(end, failure));
    // Whoever has opened another plan meanwhile still wants to know.
    if (outcome.ended === 'void') return writer.current === null ? undefined : fail('unknown');
    if (outcome.ended !== 'succeeded') {
      const isUnknown = outcome.isUnanswered || sending.mayHaveArrived?.(outcome.failure);
      return fail(isUnknown ? 'unknown' : 'refused', outcome.failure);
    }
    // An earlier try was answered, perhaps of something that is gone by now.
    const isThere = sending.hasArrived ?? sending.isListed;
    if (outcome.isRepeated && isThere && !(await isThere())) return fail('unknown');
    const { answer } = outcome;
    const isAccepted = sending.accepts ? sending.accepts(answer) : true;
    if (isAccepted) await finish(answer);
    else fail(isAccepted === false ? 'refused' : 'unknown', answer);
  };

  /** After `unknown` it takes only what `isAnother`: whatever became of the first, this one is wanted as well. */
  const send = (payload: Payload, isAnother = false) => {
    if (isRunning.current || (state === 'unknown' && !isAnother)) return;
    const request = creator(...([payload] as Parameters<typeof creator>));
    attempt.current = { request, transactionId: getOnlyTransactionId() };
    return run(attempt.current);
  };
  const findOut = async () => {
    const last = attempt.current;
    if (isRunning.current || !last) return;
    begin();
    const hasArrived = await sending.hasArrived?.();
    if (hasArrived !== undefined) void openWrite(store.getState(), last.request).settle();
    if (hasArrived) await finish(null);
    else if (hasArrived === false) settle.current('refused', () => sending.failed?.('refused'));
    else if (sending.hasArrived) isRunning.current = false;
    else await run({ ...last, isRepeated: true });
  };

  return {
    state,
    isResting,
    /** Call it before the page leaves by itself. */
    mayLeave,
    /** How much of it is on its way: 0 to 1. */
    progress: state === 'sending' ? progress : 0,
    send,
    /** For pages that stay open after `unknown`: the same leaves again under its number, what has changed is another one. */
    order(payload: Payload) {
      const isSameAgain = state === 'unknown' && isSame(payload, attempt.current?.request.payload);
      return isSameAgain ? findOut() : send(payload, true);
    },
    /** After `unknown`. */
    findOut,
  };
}
