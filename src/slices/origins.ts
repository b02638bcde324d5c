interface Origin {
  /** The payload of the request that it answers, as JSON. */
  question: string;
  since: number;
}

/** Stored by answer, because a slice holds only its newest request, and that one may have failed since. */
const origins = new WeakMap<object, Origin>();

const isRecord = (answer: unknown): answer is object => typeof answer === 'object' && answer !== null;

export function noteOrigin(answer: unknown, question: unknown, since = Date.now()) {
  if (isRecord(answer)) origins.set(answer, { question: JSON.stringify(question ?? {}), since });
}

/** Which request an answer belongs to, and when it came. */
export const originOf = (answer: unknown) => (isRecord(answer) ? origins.get(answer) : undefined);
