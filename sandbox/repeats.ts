import type { Memory } from './memory';
import { ANSWERS } from './moments';

/** Answers remembered per member: if a request is repeated, that happens soon. */
const REMEMBERED = 100;

/** Some calls always send the same number, which identifies nothing. */
const FIXED = /^\d{1,6}$/;

interface First {
  answer: Promise<Response>;
  /** The right to the plan that the request was about. */
  right?: string;
  rightNow?: () => string;
}

type Answers = Map<string, First>;

const answersIn = (memory: Memory): Answers => memory.get(ANSWERS, () => new Map());

/** How often this was done for the member, however often it was sent. */
export const timesDone = (name: string, memory: Memory) =>
  [...answersIn(memory).keys()].filter(key => key.startsWith(`${name} `)).length;

/**
 * A request that is sent again because its answer was lost has the same transaction id. It gets the first
 * answer, and nothing is done twice. A refused request did nothing, so it may be tried again.
 */
export async function answerOnce(
  {
    method,
    name,
    transaction,
    memory,
    asker,
    rightNow,
  }: {
    method: string;
    name: string;
    transaction: unknown;
    memory: Memory;
    asker: string;
    rightNow?: () => string;
  },
  give: () => Promise<Response>,
): Promise<Response> {
  if (!transaction || FIXED.test(String(transaction)) || method === 'GET') return give();

  const answers = answersIn(memory);
  const key = `${name} ${transaction} ${asker}`;
  const known = answers.get(key);
  // It may have been done, so this isn't a refusal. But whoever helps no longer must not read the first answer.
  if (known && known.right !== known.rightNow?.())
    return Response.json({ message: 'Your right to this plan has changed' }, { status: 409 });
  const first = known ?? { right: rightNow?.(), rightNow, answer: give() };
  answers.set(key, first);
  const [oldest] = answers.keys();
  if (oldest && answers.size > REMEMBERED) answers.delete(oldest);
  try {
    const answer = await first.answer;
    if (!answer.ok) answers.delete(key);
    return answer.clone();
  } catch (refusal) {
    answers.delete(key);
    throw refusal;
  }
}
