/*
 * Leads the member through an opt-out in two steps, a question and then its result, both in the
 * same place. Confirming sends the request and waits for its end, which selects the second dialog.
 * The parent removes the component through onClose.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { AppModal } from '@/components/feedback/AppModal';
import { useTexts } from '@/member/texts';
import type { CarePlanTask } from '@/services/member/carePlan';
import { ask } from '@/slices/flowMiddleware';
import { careLaunchpad } from '../state';
import { useCareTexts } from '../useCareTexts';

interface OptOutDialogProps {
  task: CarePlanTask;
  onClose: () => void;
}

/** Asks for confirmation before the member leaves the medication programme, and shows the result. */
export function OptOutDialog({ task, onClose }: OptOutDialogProps) {
  const store = useStore<object>();
  const texts = useCareTexts();
  const { ok } = useTexts('general');
  const [end, setEnd] = useState<'success' | 'error'>();

  const optOut = async () => {
    // A task with taskId T1 and instanceId I1 is sent with instanceId T1. The slice's afterOptOut
    // relies on this when it takes T1 off the lists.
    const request = careLaunchpad.actions.postMTMOptoutRequest({
      optOut: true,
      // The plan's request swaps the task's two ids.
      instanceId: task.taskId || null,
      taskId: task.instanceId || null,
    });
    const { ended } = await ask(store, request);
    // After 'void' there is no result to show, so the question stays open.
    if (ended !== 'void') setEnd(ended === 'succeeded' ? 'success' : 'error');
  };
  // The key makes React mount a new modal instead of updating the question's.
  if (end)
    return (
      <AppModal
        key={end}
        isVisible
        closable
        title={end === 'success' ? texts.success : texts.sorry}
        message={end === 'success' ? texts.mtmNotificationDescSuccess : texts.mtmNotificationDescError}
        buttons={[{ title: ok, onPress: onClose }]}
        onDismiss={onClose}
      />
    );
  return (
    <AppModal
      isVisible
      title={texts.optOutTitle}
      message={texts.optOutText}
      buttons={[
        { title: texts.optOutYes, kind: 'outlined', onPress: optOut },
        { title: texts.optOutNo, onPress: onClose },
      ]}
      onDismiss={onClose}
    />
  );
}
