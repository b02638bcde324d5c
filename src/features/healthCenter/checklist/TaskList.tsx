import { usePanels } from '@/components/cards/usePanels';
import { ItemList } from '@/components/lists/ItemList';
import { ListPager } from '@/components/lists/ListPager';
import { usePages } from '@/components/lists/usePages';
import type { CarePlanTask } from '@/services/member/carePlan';
import { CareTask } from '../tasks/CareTask';
import type { TaskActions } from '../tasks/useTaskActions';

interface TaskListProps {
  open: readonly CarePlanTask[];
  done: readonly CarePlanTask[];
  actions: TaskActions;
}

/** The open tasks, with the first one expanded, followed by the completed ones in pages. */
export function TaskList({ open, done, actions }: TaskListProps) {
  const { shown, ...pager } = usePages(done);
  const panel = usePanels(
    [...open, ...done].map(({ taskId }) => taskId),
    { open: open.slice(0, 1).map(({ taskId }) => taskId), oneAtATime: true },
  );
  return (
    <>
      <ItemList>
        {[...open, ...shown].map(task => (
          <CareTask key={task.taskId} task={task} actions={actions} {...panel(task.taskId)} />
        ))}
      </ItemList>
      <ListPager {...pager} />
    </>
  );
}
