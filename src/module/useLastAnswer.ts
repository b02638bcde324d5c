import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { saysSomething } from '@/services/response';
import type { Call } from '@/slices/call';
import type { Slice } from '@/slices/makeSlice';
import { originOf } from '@/slices/origins';

/** In milliseconds: after this wait, the member sees the earlier answer until the new one comes. */
const PATIENCE = 5000;

interface Asked {
  /** As JSON; undefined while nothing is asked. */
  question: string | undefined;
  state: 'waiting' | 'failed' | 'settled';
  /** An answer that another screen has fetched is shown at once. */
  takesHeld?: boolean;
}

/** The earlier answer, for when a new one fails or takes long. */
export function useLastAnswer(
  { read }: Pick<Slice, 'read'>,
  { keys: [, key] }: Call,
  { question, state, takesHeld }: Asked,
) {
  /** What was known when a newer answer failed or took long. */
  const [late, setLate] = useState<{ known: unknown }>();
  const known = useSelector((root: object) => {
    // Without a question, the slice's initial or restored value would count as an answer.
    if (question === undefined || key === null) return null;
    const answer = Reflect.get(read(root), key);
    return originOf(answer)?.question === question && saysSomething(answer) ? answer : null;
  });
  const hasFailed = state === 'failed';
  const isWaiting = state === 'waiting' && known !== null;
  const keep = useEffectEvent(() => setLate({ known }));
  useEffect(() => {
    if (hasFailed) keep();
    if (!isWaiting) return;
    const timer = setTimeout(() => keep(), PATIENCE);
    return () => clearTimeout(timer);
  }, [hasFailed, isWaiting]);
  const answer = hasFailed || (isWaiting && (late || takesHeld)) ? known : null;
  return { answer, isOld: answer !== null && answer === late?.known };
}
