import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { saysSomething } from '@/services/response';
import type { Call } from '@/slices/call';
import type { Slice } from '@/slices/makeSlice';
import { originOf } from '@/slices/origins';

/** In milliseconds. Who has waited so long sees meanwhile what was there before. */
const PATIENCE = 5000;

interface Asked {
  /** In JSON; undefined while nothing is asked. */
  question: string | undefined;
  state: 'waiting' | 'failed' | 'settled';
  /** An answer that another screen has asked for is good at once. */
  takesHeld?: boolean;
}

/** What was read before, for when a newer answer doesn't come, or keeps the member waiting. */
export function useLastAnswer(
  { read }: Pick<Slice, 'read'>,
  { keys: [, key] }: Call,
  { question, state, takesHeld }: Asked,
) {
  const [isLate, setLate] = useState(false);
  const known = useSelector((root: object) => {
    // Without a question, what the slice begins with or was restored to would be an answer to it.
    if (question === undefined || key === null) return null;
    const answer = Reflect.get(read(root), key);
    return originOf(answer)?.question === question && saysSomething(answer) ? answer : null;
  });
  const hasFailed = state === 'failed';
  const isWaiting = state === 'waiting' && known !== null;
  useEffect(() => {
    if (hasFailed) setLate(true);
    if (!isWaiting) return;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [hasFailed, isWaiting]);
  return { answer: hasFailed || (isWaiting && (isLate || takesHeld)) ? known : null, isLate };
}
