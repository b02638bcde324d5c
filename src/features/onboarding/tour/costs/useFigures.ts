import { useAnswer } from '@/module/useAnswer';
import { unboxYourPlan } from '../../state';

/** The member's figures, which are requested when the tour opens. */
export const useFigures = () =>
  useAnswer(unboxYourPlan, unboxYourPlan.calls.getExploreMyPlanInit, {}, { takesHeld: true });
