import type { Call } from './call';
import type { Slice } from './makeSlice';

export interface Origin {
  /** The payload of the request that it answers, as JSON. */
  question: string;
  since: number;
  /** The device had stored it when the app last closed. */
  isRestored?: true;
}

/** Stored by answer, because a slice holds only its newest request, and that one may have failed since. */
const origins = new WeakMap<object, Origin>();

const isRecord = (answer: unknown): answer is object => typeof answer === 'object' && answer !== null;

export function noteOrigin(answer: unknown, question: unknown, since = Date.now()) {
  if (isRecord(answer)) origins.set(answer, { question: JSON.stringify(question ?? {}), since });
}

export function noteRestored(answer: unknown, origin: Origin) {
  if (isRecord(answer)) origins.set(answer, { ...origin, isRestored: true });
}

/** Which request an answer belongs to, and when it came. */
export const originOf = (answer: unknown) => (isRecord(answer) ? origins.get(answer) : undefined);

/** What the device had stored as the answer to this request, as long as nothing newer has come. */
export function getRememberedAnswer(
  root: object,
  { read }: Pick<Slice, 'read'>,
  { keys: [, key] }: Call,
  question: unknown,
): unknown {
  const answer = read(root)[key ?? ''];
  const origin = originOf(answer);
  return origin?.isRestored && origin.question === JSON.stringify(question) ? answer : null;
}
