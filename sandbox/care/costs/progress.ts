import type { CostProgress } from '../../../src/services/member/findCare';
import type { Memory } from '../../memory';

interface Inquiry {
  /** How many costs are asked for, and how often the member has looked whether they are there. */
  count: number;
  looks: number;
}

/** Prices of procedures are asked for when somebody searches. They are there after so many looks. */
const LOOKS = 2;

const inquiriesIn = (memory: Memory) => memory.get('costInquiries', () => new Map<string, Inquiry>());

/** Where nobody names a price, the first look says so. */
const isOver = ({ count, looks }: Inquiry) => looks >= (count === 0 ? 1 : LOOKS);

/** Begins to ask for costs, unless they are known. Answers the name while they are on their way under it. */
export function askForCosts(memory: Memory, hash: string, count: number): string | undefined {
  const inquiries = inquiriesIn(memory);
  const inquiry = inquiries.get(hash) ?? { count, looks: 0 };
  inquiries.set(hash, inquiry);
  return isOver(inquiry) ? undefined : hash;
}

export function lookForCosts(memory: Memory, hash: string): CostProgress {
  const inquiry = inquiriesIn(memory).get(hash);
  if (!inquiry) return { max: 0, progress: 0 };
  inquiry.looks += 1;
  const { count, looks } = inquiry;
  return { max: count, progress: Math.min(count, Math.ceil((count * looks) / LOOKS)) };
}
