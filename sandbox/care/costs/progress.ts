import type { CostProgress } from '../../../src/services/member/findCare';
import type { Memory } from '../../memory';

interface Inquiry {
  /** How many costs are requested, and how often the app has asked whether they are ready. */
  count: number;
  looks: number;
}

/** A search starts to look up the prices of procedures. They are ready when the app has asked this many times. */
const LOOKS = 2;

const inquiriesIn = (memory: Memory) => memory.get('costInquiries', () => new Map<string, Inquiry>());

/** If no provider has a price, the first answer says so. */
const isOver = ({ count, looks }: Inquiry) => looks >= (count === 0 ? 1 : LOOKS);

/** Starts to look up costs. Until they are ready, it returns the name under which to ask for the progress. */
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
