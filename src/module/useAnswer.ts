import { useEffect, useEffectEvent, useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { useOldAnswer } from '@/components/page/OldAnswers';
import { useAskAgain } from '@/components/page/useAskAgain';
import { ASKS_ANEW, useModule } from '@/navigation/useModule';
import { saysSomething } from '@/services/response';
import { creatorOf } from '@/slices/actions';
import type { Call, PayloadIn, ResultIn, StandardFailure } from '@/slices/call';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import type { Calls, Slice } from '@/slices/makeSlice';
import { originOf } from '@/slices/origins';
import { getRememberedAnswer } from '@/slices/remembered';
import { useLastAnswer } from './useLastAnswer';

/** A call that keeps its last question beside the answer. */
export type Read = Call & { keys: readonly [string, string, string, string] };

/** Without a key for it, the answer stays with the page that asked: documents are large, and nobody else's. */
type PrivateRead = Call & { keys: readonly [string, null, string, string] };

export interface Answered<Answer> {
  /** `refused`: the member may not see this person's data. */
  state: 'loading' | 'failed' | 'refused' | 'shown';
  answer: Answer | null;
  retry: () => void;
}

/** Where there is nothing to choose, an empty record asks: without one, nothing is asked. */
export type QuestionOf<Q extends Call> = PayloadIn<Q> extends void ? object : PayloadIn<Q>;

interface Rules {
  /** An answer that another screen has asked for is good enough. */
  takesHeld?: boolean;
}

const endOf = ({ answer, failure }: { answer: unknown; failure: unknown }): Outcome =>
  failure ? { ended: 'failed', failure } : { ended: 'succeeded', answer };

/** All went well, says the back end, but nothing came: whoever asked still doesn't know. */
const judge = (end: Outcome): Outcome =>
  end.ended === 'succeeded' && !saysSomething(end.answer) ? { ended: 'failed', failure: undefined } : end;

function stateAfter(outcome: Outcome) {
  if (outcome.ended === 'void' || outcome.ended === 'succeeded') return 'loading';
  const status = (outcome.failure as StandardFailure | undefined)?.response?.status;
  return outcome.ended === 'refused' || status === 451 ? 'refused' : 'failed';
}

/**
 * Asks when the screen opens and whenever its question changes, and gives the answer to this very question, never to
 * another one, however many rows and pages ask at the same time. A screen that was only covered finds its answer where
 * it was. Without a question nothing is asked yet. Where a newer answer doesn't come, the last one stays on show, and the
 * page says so.
 */
export function useAnswer<C extends Calls, const Q extends (Read | PrivateRead) & C[keyof C]>(
  slice: Pick<Slice<object, C>, 'name' | 'calls' | 'read' | 'typeOf'>,
  call: Q,
  question: QuestionOf<Q> | undefined,
  rules: Rules = {},
): Answered<ResultIn<Q>> {
  const dispatch = useDispatch();
  const { kept } = useModule();
  const takesHeld = rules.takesHeld && !kept.has(ASKS_ANEW);
  const [settled, setSettled] = useState<Readonly<Record<string, Outcome | 'asked'>>>({});
  const wanted = JSON.stringify(question);
  const name = `${call.request} ${wanted}`;

  /** What the slice holds, when that is about this question: somebody may have asked it anew. */
  const held = useSelector((root: object) => {
    const state = slice.read(root) as Readonly<Record<string, unknown>>;
    const [fetching, answer, failure, asked] = call.keys;
    return wanted !== undefined && answer !== null && JSON.stringify(state[asked]) === wanted
      ? { isFetching: state[fetching], answer: state[answer], failure: state[failure] }
      : null;
  }, shallowEqual);

  const remembered = useSelector((root: object) => getRememberedAnswer(root, slice, call, question));

  const own = settled[name] ?? (kept.get(name) as Outcome | Promise<Outcome> | undefined);
  const outcome = own && 'ended' in Object(own) ? (own as Outcome) : undefined;
  const inSlice = held && !held.isFetching ? judge(endOf(held)) : undefined;
  const fromSlice = takesHeld && !own ? inSlice : undefined;

  const follow = async (running: Promise<Outcome>) => {
    const settle = (end: Outcome | 'asked') => setSettled(others => ({ ...others, [name]: end }));
    settle('asked');
    settle(await running);
  };
  const askPlan = () =>
    ask({ dispatch }, creatorOf(slice.typeOf(call.request))(question), { isQuestion: true });
  const start = () => {
    const running = askPlan().then(judge);
    kept.set(name, running);
    void running.then(end => kept.set(name, end));
    return running;
  };
  const request = () => follow(start());
  const askUnlessAnswered = useEffectEvent(() => {
    if (wanted === undefined || (takesHeld && !own && held?.isFetching)) return;
    const earlier = kept.get(name);
    if (earlier instanceof Promise) void follow(earlier);
    else if ((outcome ?? fromSlice)?.ended !== 'succeeded') void request();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question is asked anew
  useEffect(() => askUnlessAnswered(), [wanted]);

  // Somebody else had asked it, and went on to another question before the answer came.
  const isDropped = takesHeld && !own && !held;
  const askInstead = useEffectEvent(() => {
    if (!kept.has(name)) askUnlessAnswered();
  });
  useEffect(() => {
    if (isDropped) askInstead();
  }, [isDropped]);

  const end = outcome ?? fromSlice;
  const hasFailed = end?.ended === 'failed' && stateAfter(end) === 'failed';
  /** What the page shows stays until the answer has come, also where it does without this one. */
  const requestQuietly = async () => {
    if (end) setSettled(others => ({ ...others, [name]: end }));
    const earlier = kept.get(name);
    const next = await (earlier instanceof Promise ? (earlier as Promise<Outcome>) : start());
    setSettled(others => ({ ...others, [name]: next }));
  };
  useAskAgain(end ? (hasFailed ? 'failed' : 'shown') : 'loading', requestQuietly);
  const { answer: shownInstead, isLate } = useLastAnswer(slice, call, {
    question: wanted,
    state: hasFailed ? 'failed' : end ? 'settled' : 'waiting',
    takesHeld,
  });
  const heldAnswer = inSlice?.ended === 'succeeded' ? inSlice.answer : null;
  const keep = useEffectEvent((newer: unknown) => {
    if (newer === null) return;
    // Somebody else was answered, so it is worth another try.
    if (end?.ended === 'failed' && !(kept.get(name) instanceof Promise)) void request();
    if (end?.ended !== 'succeeded' || newer === (own && end.answer)) return;
    const newest: Outcome = { ended: 'succeeded', answer: newer };
    kept.set(name, newest);
    setSettled(others => ({ ...others, [name]: newest }));
  });
  // The slice soon holds the answer to another question, or to this one asked anew: this is still the newest then.
  useEffect(() => keep(heldAnswer), [heldAnswer]);
  useOldAnswer(
    // A newer one that is on its way needs no word: it would move the page for a moment.
    (shownInstead !== null && isLate) || (end?.ended === 'succeeded' && inSlice?.ended === 'failed'),
    hasFailed ? requestQuietly : askPlan,
    originOf(shownInstead ?? heldAnswer ?? (end?.ended === 'succeeded' ? end.answer : null))?.since,
  );
  if (shownInstead !== null) return { state: 'shown', answer: shownInstead as ResultIn<Q>, retry: request };
  // What the device remembers is on show until the back end has answered.
  if (!end && remembered !== null)
    return { state: 'shown', answer: remembered as ResultIn<Q>, retry: request };
  if (end?.ended !== 'succeeded')
    return { state: end ? stateAfter(end) : 'loading', answer: null, retry: request };
  return { state: 'shown', answer: (heldAnswer ?? end.answer) as ResultIn<Q>, retry: request };
}
