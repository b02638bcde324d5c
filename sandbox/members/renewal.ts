import type { Asking } from '../answering';
import { isInSeason } from './days';
import { planMemory } from './openPlan';

/** Plans name next year's prices when everybody may choose a plan, and not before. */
export const isNextYearOffered = () => isInSeason({ from: '11-01', to: '12-31' });

const renewal = (asking: Asking) => planMemory(asking).get('renewal', () => ({ isDone: false }));

/** Whether somebody has told the plan to go on next year. */
export const isRenewed = (asking: Asking) => renewal(asking).isDone;

export function renew(asking: Asking) {
  renewal(asking).isDone = true;
}
