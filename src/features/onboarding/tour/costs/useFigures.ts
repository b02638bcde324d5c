import { useAnswer } from '@/module/useAnswer';
import { unboxYourPlan } from '../../state';

/** The member's figures, which the tour has asked for when it opened. */
export const useFigures = () =>
  useAnswer(unboxYourPlan, unboxYourPlan.calls.getExploreMyPlanInit, {}, { takesHeld: true });
