import type { Memory } from './memory';
import { ANSWERS } from './moments';

/** Answers remembered per member: if a request is repeated, that happens soon. */
const REMEMBERED = 100;

/** Some calls always send the same number, which identifies nothing. */
const FIXED = /^\d{1,6}$/;

type Answers = Map<string, Promise<Response>>;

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
    checkRepeat,
  }: {
    method: string;
    name: string;
    transaction: unknown;
    memory: Memory;
    asker: string;
    checkRepeat: () => void;
  },
  give: () => Promise<Response>,
): Promise<Response> {
  if (!transaction || FIXED.test(String(transaction)) || method === 'GET') return give();

  const answers = answersIn(memory);
  const key = `${name} ${transaction} ${asker}`;
  if (answers.has(key)) checkRepeat();
  const first = answers.get(key) ?? give();
  answers.set(key, first);
  const [oldest] = answers.keys();
  if (oldest && answers.size > REMEMBERED) answers.delete(oldest);
  try {
    const answer = await first;
    if (!answer.ok) answers.delete(key);
    return answer.clone();
  } catch (refusal) {
    answers.delete(key);
    throw refusal;
  }
}
