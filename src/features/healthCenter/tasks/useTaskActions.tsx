/*
 * Gives a page the handlers for its tasks, together with the dialogs that these can open. A press
 * is logged and then leads to either the opt-out question or the task's target. A dismissal goes
 * through the careLaunchpad slice, which hides the task and reloads the list after a success. The
 * page must render `questions`, or the opt-out and the notices from useLinkOut would never appear.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsWide } from '@/components/page/useIsWide';
import { useLinkOut } from '@/links/useLinkOut';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import type { CareRelative, TaskQuery } from '@/services/member/careLaunchpad';
import type { CarePlanTask } from '@/services/member/carePlan';
import { ask } from '@/slices/flowMiddleware';
import { isPellar } from '@/themes/brand';
import { careLaunchpad, taskQuery } from '../state';
import { useCareLink } from '../useCareLink';
import { useCareTexts } from '../useCareTexts';
import { OptOutDialog } from './OptOutDialog';
import { taskEvent } from './taskEvent';

/** Tasks with a phone number make a call, whatever else they contain. */
const isCall = ({ data, subCategory }: CarePlanTask) =>
  Boolean(data?.phone || (subCategory === 'call' && data?.link));

/** The actions for a page's tasks. After a task has been removed, the list is loaded again with the same request. */
export function useTaskActions(
  query: TaskQuery,
  page: 'Care Checklist Page' | 'Care Launchpad Page',
  person?: CareRelative,
) {
  const store = useStore<object>();
  const texts = useCareTexts();
  const trackPress = useTrackPress();
  const isWide = useIsWide();
  const { goToPage, terms } = useLinkOut('list');
  const openLink = useCareLink();
  // The task whose opt-out is being asked about. Undefined means that no dialog is open.
  const [left, setLeft] = useState<CarePlanTask>();

  return {
    openLink,
    /** Dialogs that the page must render. */
    questions: (
      <>
        {terms}
        {left ? <OptOutDialog task={left} onClose={() => setLeft(undefined)} /> : null}
      </>
    ),
    press(task: CarePlanTask) {
      const event = taskEvent(task, { isPellar, isWide });
      if (event) trackPress(event);
      // Ends the press here, so nothing opens behind the dialog. A task with a phone number
      // continues to its call even if it allows opting out.
      if (task.mtmOptOut && !isCall(task)) return setLeft(task);
      // The search for a child's check-up is in the child's name.
      if (person && task.data?.link === 'findCare') store.dispatch(myCareTeam.actions.changeCareFor(person));
      // Comes after the dispatch, so the chosen person is already set when the search opens.
      goToPage({ on: 'task', task, home: 'list' });
    },
    async dismiss({ taskId, instanceId, category }: CarePlanTask) {
      const comment = 'dismiss';
      sendEvent(page, 'PHM Task Action Scenario', `user has clicked${comment}`);
      // The query travels with the dismissal because afterUpdate reads its range for the reload.
      // taskQuery fills in [0, 30] if the page gave none, so only an explicitly empty range
      // prevents it.
      const { ended } = await ask(
        store,
        careLaunchpad.actions.deleteCareLaunchTaskRequest({
          taskId: taskId || null,
          instanceId: instanceId || null,
          category: category || null,
          comment,
          status: 'Dismissed',
          ...taskQuery(query),
        }),
      );
      // 'void' is neither a success nor a failure, so it gives no message. After a failure the
      // task stays in the list.
      if (ended !== 'succeeded' && ended !== 'void') showAlert({ message: texts.notDismissed });
    },
  };
}

export type TaskActions = ReturnType<typeof useTaskActions>;
