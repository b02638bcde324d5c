import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { PhysicianChosen } from '@/care/physician/PhysicianChosen';
import type { Confirmation } from '@/care/physician/useChangePhysician';
import { useFeedbackQuestion } from '@/components/feedback/useFeedbackQuestion';
import { unboxYourPlan } from '@/features/onboarding/state';
import { sendEvent } from '@/services/analytics';

export interface PhysicianChange extends Confirmation {
  /** The member comes from choosing a physician. */
  addHmoSuccessFromPcp?: boolean;
}

/** That a new physician is chosen, and what happens next. */
export function PhysicianChanged(change: PhysicianChange) {
  const dispatch = useDispatch();
  const askForFeedback = useFeedbackQuestion('pcpUpdate');
  const [isOpen, setOpen] = useState(true);
  const note = useEffectEvent(() => {
    sendEvent('modal_view', { modal_name: '[successful pcp change]', modal_location: '[my care team]' });
    // One of the first things to do with a new plan.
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
