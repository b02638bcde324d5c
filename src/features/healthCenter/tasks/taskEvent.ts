/*
 * Builds the usage event for a press on a task from four of its fields, which differ by brand.
 */
import { eventWords } from '@/links/usageEvent';
import type { CarePlanTask } from '@/services/member/carePlan';
import type { EventRecord } from '@/services/member/session';

/** The log entry for a task's button. Undefined if the task has too little data for one. */
export function taskEvent(
  task: CarePlanTask,
  at: { isPellar: boolean; isWide: boolean },
): EventRecord | undefined {
  const { taskId, triggerId, category, categoryCode, taskAction, contentInfo } = task;
  const words = at.isPellar
    ? [triggerId, taskId, category, contentInfo?.onScreenButtonText]
    : [triggerId, taskId, categoryCode, taskAction];
  // One missing or empty field is enough to give no event, so a key never has gaps.
  if (!words.every(Boolean)) return undefined;
  // Both ids are kept as they are; only the remaining words go through eventWords.
  const [trigger, id, ...rest] = words as string[];
  return {
    capability: 'REWARDS',
    subCapability: at.isPellar ? 'HEALTH_TRACKER' : `${at.isWide ? 'MY_' : ''}HEALTHY_LIVING_PLAN`,
    subSubCapability: [trigger, id, ...rest.map(eventWords)].join('_'),
  };
}
