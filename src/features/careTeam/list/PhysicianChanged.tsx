import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { PhysicianChosen } from '@/care/physician/PhysicianChosen';
import type { Confirmation } from '@/care/physician/useChangePhysician';
import { useFeedbackQuestion } from '@/components/feedback/useFeedbackQuestion';
import { unboxYourPlan } from '@/features/onboarding/state';
import { sendEvent } from '@/services/analytics';

export interface PhysicianChange extends Confirmation {
  /** The member has just chosen a physician. */
  addHmoSuccessFromPcp?: boolean;
}

/** Says that a new physician has been chosen, and what happens next. */
export function PhysicianChanged(change: PhysicianChange) {
  const dispatch = useDispatch();
  const askForFeedback = useFeedbackQuestion('pcpUpdate');
  const [isOpen, setOpen] = useState(true);
  const note = useEffectEvent(() => {
    sendEvent('modal_view', { modal_name: '[successful pcp change]', modal_location: '[my care team]' });
    // Marks choosing a physician as done in the tasks for a new plan.
    dispatch(unboxYourPlan.actions.selectPCPCompleted(true));
  });
  useEffect(() => note(), []);
  if (!isOpen) return null;
  const close = () => {
    setOpen(false);
    void askForFeedback();
  };
  return <PhysicianChosen {...change} onClose={close} />;
}
