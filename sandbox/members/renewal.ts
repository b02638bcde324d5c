import type { Asking } from '../answering';
import { planMemory } from './openPlan';

const renewal = (asking: Asking) => planMemory(asking).get('renewal', () => ({ isDone: false }));

/** Whether somebody has told the plan to go on next year. */
export const isRenewed = (asking: Asking) => renewal(asking).isDone;

export function renew(asking: Asking) {
  renewal(asking).isDone = true;
}
