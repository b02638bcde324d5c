import { isAvailable, isCompleted } from '@/member/careTasks';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { TaskQuery } from '@/services/member/careLaunchpad';
import { rewardsDigital } from '../state';

const { getRewardTaskInit, getRewardsTasks, getUbypPZNContentReq } = rewardsDigital.calls;

/** This activity, a tour of the plan, is only for members whom the editors have chosen. */
const PLAN_TOUR = '00259';

const CHOSEN_FILMS = { doctype: 'jsonObjectPzn', contentPath: 'commercial/sundaysky' };

/** The activities that earn points, in the plan's order. Without a query, nothing is requested yet. */
export function useActivities(query: TaskQuery | undefined) {
  const init = useAnswer(rewardsDigital, getRewardTaskInit, query && {});
  const tasks = useAnswer(rewardsDigital, getRewardsTasks, init.state === 'shown' ? query : undefined);
  const chosen = useAnswer(rewardsDigital, getUbypPZNContentReq, query && CHOSEN_FILMS);
  const tour = chosen.answer?.data?.find?.(({ id }) => id?.toLowerCase().includes('1onboarding'));
  const list = tasks.answer?.data?.tasks;
  const first = init.state === 'shown' ? tasks : init;
  const state = listState(
    first.state,
    list,
    list?.filter(task => task.taskId),
  );
  const known = state === 'shown' ? (list ?? []) : [];
  return {
    state: state === 'empty' ? 'shown' : state,
    retry: first.retry,
    available: known.filter(task => isAvailable(task) && (tour?.visible || task.taskId !== PLAN_TOUR)),
    completed: known.filter(isCompleted),
  };
}

export type Activities = ReturnType<typeof useActivities>;
