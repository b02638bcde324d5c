import type { Asking } from '../answering';
import { isInSeason } from './days';
import { planMemory } from './openPlan';

/** Next year's prices are only known in the season in which everybody can choose a plan. */
export const isNextYearOffered = () => isInSeason({ from: '11-01', to: '12-31' });

const renewal = (asking: Asking) => planMemory(asking).get('renewal', () => ({ isDone: false }));

/** Whether somebody has renewed the plan for next year. */
export const isRenewed = (asking: Asking) => renewal(asking).isDone;

export function renew(asking: Asking) {
  renewal(asking).isDone = true;
}
