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
import type { Keeping, Question } from './askToLeave';
import { useIsHere } from './useIsHere';
import { useUnsent } from './useUnsent';

/** `unknown`: there was no answer, so it may have arrived. */
export type SendingState = 'writing' | 'sending' | 'refused' | 'unknown' | 'sent';

interface Sending<Answer> {
  /** Whether the member would lose something by leaving. */
  isWritten: boolean;
  /** Shown if the member has left the page by the time of the answer. */
  words: { sent: string; refused: string; unknown: string };
  /**
   * Only if the same successful answer means different things on different pages: whether it is a yes here,
   * or undefined if it doesn't say. What always means "done" belongs into the call's row.
   */
  accepts?: (answer: Answer | null) => boolean | undefined;
  /** Whether a refusal leaves open that an earlier try has arrived. */
  mayHaveArrived?: (failure: unknown) => boolean;
  /**
   * Sends what else belongs to the same press, even if the page is closed. The member is told afterwards.
   * False if some of it couldn't be sent any more.
   */
  goesOn?: () => Promise<boolean>;
  succeeded?: (answer: Answer | null) => void;
  /** `failure` is the answer itself if `accepts` has rejected it. */
  failed?: (end: 'refused' | 'unknown', failure?: unknown) => void;
  /** Called if the member has left the page, instead of showing them the words. */
  left?: (end: 'sent' | 'refused' | 'unknown') => void;
  /** Offered to members who leave before it is sent. */
  keeping?: Keeping;
  /** Replaces the usual question before the text is lost. */
  question?: Question;
  /** The device doesn't store all of it, such as a file. */
  isOnlyHere?: boolean;
  /** The member leaves the page, whatever happens to what they wrote. */
  onLeave?: () => void;
  /** Checks whether it has arrived after all, before the same is sent again under the same id. */
  hasArrived?: () => Promise<boolean | undefined>;
  /**
   * For something that is sent again: whether the plan's list contains it. Needed when a "done" may belong to
   * an earlier try, whose result is gone by now.
   */
  isListed?: () => Promise<boolean | undefined>;
}

interface Attempt<Answer> {
  request: PayloadAction & Brings<Answer, unknown>;
  transactionId: string;
  /** It was sent before. */
  isRepeated?: boolean;
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Always use this to send what a member has written. While it is being sent, the fields are disabled
 * (`isResting`), and a second press does nothing. Without an answer, nobody claims that it wasn't sent:
 * `findOut` checks that, and can't send it twice.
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
    sending,
  );

  const begin = () => {
    isRunning.current = true;
    writer.current = whoIsSignedIn(store.getState());
  };
  const settle = useNewest((end: Exclude<SendingState, 'writing' | 'sending'>, tell: () => void) => {
    isRunning.current = false;
    // Don't tell members who have signed out, nor the next person.
    if (whoIsSignedIn(store.getState()) !== writer.current) return;
    if (end !== 'unknown') attempt.current = null;
    // Even if the member has left: the form is empty when they return, or else still has their text.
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
    const isListed = sending.hasArrived ?? sending.isListed;
    const outcome = await ask(store, request, { ...number, isListed, onProgress: setProgress });
    const fail = (end: 'refused' | 'unknown', failure?: unknown) =>
      settle.current(end, () => sending.failed?.(end, failure));
    // Members who have opened another plan meanwhile still need to know.
    if (outcome.ended === 'void') return writer.current === null ? undefined : fail('unknown');
    if (outcome.ended !== 'succeeded') {
      const isUnknown = outcome.isUnanswered || sending.mayHaveArrived?.(outcome.failure);
      return fail(isUnknown ? 'unknown' : 'refused', outcome.failure);
    }
    const { answer } = outcome;
    const isAccepted = sending.accepts ? sending.accepts(answer) : true;
    if (isAccepted) await finish(answer);
    else fail(isAccepted === false ? 'refused' : 'unknown', answer);
  };

  /** After `unknown` it sends only with `isAnother`: the member wants this one too, whatever happened. */
  const send = (payload: Payload, isAnother = false) => {
    if (isRunning.current || (state === 'unknown' && !isAnother)) return;
    const request = creator(...([payload] as Parameters<typeof creator>));
    attempt.current = { request, transactionId: getOnlyTransactionId() };
    return run(attempt.current);
  };
  /** Whether it has arrived after all. Undefined if the plan doesn't say. */
  const lookFor = async ({ request }: Attempt<Answer>) => {
    begin();
    const hasArrived = await sending.hasArrived?.();
    if (hasArrived) {
      void openWrite(store.getState(), request).settle();
      await finish(null);
    }
    return hasArrived;
  };
  const look = async () => {
    const last = attempt.current;
    if (!isRunning.current && last && !(await lookFor(last))) isRunning.current = false;
  };
  const findOut = async () => {
    const last = attempt.current;
    if (isRunning.current || !last) return;
    const hasArrived = await lookFor(last);
    if (hasArrived) return;
    const isSilent = sending.hasArrived && hasArrived === undefined;
    if (isSilent || !isHere.current) settle.current('unknown', () => {});
    else await run({ ...last, isRepeated: true });
  };

  return {
    state,
    isResting,
    /** Call it before the page closes itself. */
    mayLeave,
    /** The progress of the upload, from 0 to 1. */
    progress: state === 'sending' ? progress : 0,
    send,
    /** For pages that stay open after `unknown`: the same order keeps its id, a changed one is a new one. */
    order(payload: Payload) {
      const isSameAgain = state === 'unknown' && isSame(payload, attempt.current?.request.payload);
      return isSameAgain ? findOut() : send(payload, true);
    },
    /** For after `unknown`. */
    findOut,
    /**
     * For after `unknown`, once somebody has told the member that it didn't arrive. Under its old id, the plan might
     * only repeat its old answer.
     */
    async sendAnew() {
      const last = attempt.current;
      if (isRunning.current || !last) return;
      begin();
      await openWrite(store.getState(), last.request).settle();
      attempt.current = { ...last, transactionId: getOnlyTransactionId() };
      await run(attempt.current);
    },
    /** For pages that check by themselves after `unknown`. It sends nothing. */
    look,
  };
}
