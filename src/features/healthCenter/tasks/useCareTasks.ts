import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { isCompleted } from '@/member/careTasks';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { TaskQuery } from '@/services/member/careLaunchpad';
import { careLaunchpad, taskQuery } from '../state';

/** What would do the family good, without what the member is done with since. */
export function useCareTasks(query: TaskQuery | undefined) {
  const { state, answer, retry } = useAnswer(
    careLaunchpad,
    careLaunchpad.calls.getCareLaunchTasks,
    query && taskQuery(query),
  );
  const gone = useSelector((root: object) => careLaunchpad.read(root).limitedDeleteArr);
  const list = answer?.data?.tasks;
  const tasks = useMemo(() => list?.filter(task => task?.taskId) ?? [], [list]);
  const shown = tasks.filter(({ taskId }) => !gone.some(left => left.taskId === taskId));
  return {
    /** "shown" also for an empty list: it has its own words on each page. */
    state: listState(state, list, tasks) === 'failed' ? ('failed' as const) : state,
    retry,
    open: shown.filter(task => !isCompleted(task)),
    done: shown.filter(isCompleted),
  };
}
