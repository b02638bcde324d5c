interface Origin {
  /** The question that it answers, in JSON. */
  question: string;
  since: number;
}

/** A slice holds only the newest question, and that one may have failed since. */
const origins = new WeakMap<object, Origin>();

const isRecord = (answer: unknown): answer is object => typeof answer === 'object' && answer !== null;

export function noteOrigin(answer: unknown, question: unknown, since = Date.now()) {
  if (isRecord(answer)) origins.set(answer, { question: JSON.stringify(question ?? {}), since });
}

/** What an answer answers, and when it came. */
export const originOf = (answer: unknown) => (isRecord(answer) ? origins.get(answer) : undefined);
