import { useEffect, useEffectEvent, useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { ASKS_ANEW, useModule } from '@/navigation/useModule';
import { saysSomething } from '@/services/response';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import type { Slice } from '@/slices/makeSlice';

interface Asked {
  call: Call & {
    keys: readonly [fetching: string, answer: string | null, failure: string, question: string];
  };
  /** Undefined: nothing is asked yet. */
  question: unknown;
  /** An answer that another screen has fetched is good enough. */
  takesHeld?: boolean;
}

/** A successful answer without content counts as failed, because the page still doesn't know anything. */
const judge = (end: Outcome): Outcome =>
  end.ended === 'succeeded' && !saysSomething(end.answer) ? { ended: 'failed', failure: undefined } : end;

const endOf = ({ answer, failure }: { answer: unknown; failure: unknown }): Outcome =>
  judge(failure ? { ended: 'failed', failure } : { ended: 'succeeded', answer });

const hasEnded = (known: Outcome | Promise<Outcome> | 'asked' | undefined): known is Outcome =>
  typeof known === 'object' && 'ended' in known;

/** What the slice holds, if it belongs to this question. Another screen may have asked it, even again. */
function useHeld({ read }: Pick<Slice, 'read'>, { keys }: Asked['call'], wanted: string | undefined) {
  const held = useSelector((root: object) => {
    const state: Readonly<Record<string, unknown>> = read(root);
    const [fetching, answer, failure, asked] = keys;
    return wanted !== undefined && answer !== null && JSON.stringify(state[asked]) === wanted
      ? { isFetching: state[fetching], answer: state[answer], failure: state[failure] }
      : null;
  }, shallowEqual);
  return held && { isFetching: Boolean(held.isFetching), end: held.isFetching ? undefined : endOf(held) };
}

/**
 * Asks when the screen opens and when the question changes, and follows exactly this question to its end,
 * even if other rows and pages send the same call.
 *
 * The outcome can be in three places: in this component (`settled`), in the screen, which keeps it while
 * others cover it (`kept`), and in the slice, until another question is asked (`held`).
 */
export function useAsked(
  slice: Pick<Slice, 'read' | 'typeOf'>,
  { call, question, takesHeld: mayTakeHeld }: Asked,
) {
  const dispatch = useDispatch();
  const { kept } = useModule();
  const takesHeld = mayTakeHeld && !kept.has(ASKS_ANEW);
  const [settled, setSettled] = useState<Readonly<Record<string, Outcome | 'asked'>>>({});
  const wanted = JSON.stringify(question);
  const name = `${call.request} ${wanted}`;
  const settle = (end: Outcome | 'asked') => setSettled(others => ({ ...others, [name]: end }));

  const held = useHeld(slice, call, wanted);
  const inSlice = held?.end;

  const own = settled[name] ?? (kept.get(name) as Outcome | Promise<Outcome> | undefined);
  const end = hasEnded(own) ? own : takesHeld && !own ? inSlice : undefined;

  const askPlan = () =>
    ask({ dispatch }, creatorOf(slice.typeOf(call.request))(question), { isQuestion: true });
  const start = () => {
    const running = askPlan().then(judge);
    kept.set(name, running);
    void running.then(answered => kept.set(name, answered));
    return running;
  };
  const follow = async (running: Promise<Outcome>) => {
    settle('asked');
    settle(await running);
  };
  const request = () => follow(start());
  /** Asks again, but what the page shows stays until the answer has come, even if it is a failure. */
  const requestQuietly = async () => {
    if (end) settle(end);
    const earlier = kept.get(name);
    settle(await (earlier instanceof Promise ? earlier : start()));
  };

  const askUnlessAnswered = useEffectEvent(() => {
    if (wanted === undefined || (takesHeld && !own && held?.isFetching)) return;
    const earlier = kept.get(name);
    if (earlier instanceof Promise) void follow(earlier);
    else if (end?.ended !== 'succeeded') void request();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question is asked anew
  useEffect(() => askUnlessAnswered(), [wanted]);

  // Another screen had asked this question, but then asked a different one before the answer came.
  const isDropped = takesHeld && !own && !held;
  const askInstead = useEffectEvent(() => {
    if (!kept.has(name)) askUnlessAnswered();
  });
  useEffect(() => {
    if (isDropped) askInstead();
  }, [isDropped]);

  const heldAnswer = inSlice?.ended === 'succeeded' ? inSlice.answer : null;
  const keep = useEffectEvent((newer: unknown) => {
    if (newer === null) return;
    // Another screen got an answer, so it is worth trying again.
    if (end?.ended === 'failed' && !(kept.get(name) instanceof Promise)) void request();
    if (end?.ended !== 'succeeded' || newer === (own && end.answer)) return;
    const newest: Outcome = { ended: 'succeeded', answer: newer };
    kept.set(name, newest);
    settle(newest);
  });
  // Keep the newest answer here, because the slice will soon hold another one.
  useEffect(() => keep(heldAnswer), [heldAnswer]);

  return {
    /** The outcome; undefined until there is one. */
    end,
    /** The newest answer to this question, whichever screen has fetched it. */
    answer: heldAnswer ?? (end?.ended === 'succeeded' ? end.answer : null),
    /** It was asked again since, and that failed. */
    hasNoNewer: end?.ended === 'succeeded' && inSlice?.ended === 'failed',
    takesHeld,
    askPlan,
    request,
    requestQuietly,
  };
}
