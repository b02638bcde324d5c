import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { isCompleted } from '@/member/careTasks';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { TaskQuery } from '@/services/member/careLaunchpad';
import { careLaunchpad, taskQuery } from '../state';

/** The family's tasks, without those that have been finished since loading. */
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
    /** Also "shown" for an empty list, because each page has its own text for that. */
    state: listState(state, list, tasks) === 'failed' ? ('failed' as const) : state,
    retry,
    open: shown.filter(task => !isCompleted(task)),
    done: shown.filter(isCompleted),
  };
}
