/*
 * Turns each step of the joining modal into a press event, with names that differ for older plans.
 * The caller passes its page number, and the handlers build the event name from it.
 */
import { useExperience } from '@/member/useExperience';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import { useIsOlder } from '../useIsOlder';

/** Logs the steps of joining. Page 0 asks for the terms. */
export function useJoinEvents() {
  const trackPress = useTrackPress();
  const { sendExperience } = useExperience('Rewards');
  const isOlder = useIsOlder();
  // The most specific name comes first, so that the tips can rely on the defaults for the other
  // two.
  const tell = (subSubCapability: string, subCapability = 'Reward_Center', capability = 'Rewards') =>
    trackPress({ capability, subCapability, subSubCapability });
  return {
    join() {
      sendEvent(
        'Rewards Activation Modal',
        'Rewards Activation Scenario',
        'user clicked in start earning button to activate rewards',
      );
      if (!isOlder) tell('START_EARNING', 'ACTIVATION');
    },
    // With last as 5, page 2 logs Tutorial_Next_Step_2 and page 5 logs Tutorial_Done.
    next: (page: number, last: number) =>
      tell(page === last ? 'Tutorial_Done' : `Tutorial_Next_Step_${page}`),
    // Page 1 logs skipping the tips, while page 3 logs Tutorial_Back_Step_3: the number is the
    // page being left.
    back(page: number) {
      if (!page) tell(isOlder ? 'Reward_Status_Decline' : 'NOT_RIGHT_NOW', 'ACTIVATION', 'REWARDS');
      else tell(page === 1 ? 'Tutorial_Skip_Tips' : `Tutorial_Back_Step_${page}`);
    },
    close(page: number) {
      if (page) tell(`Tutorial_Close_Step_${page}`);
      else if (!isOlder) tell('MODAL_CLOSE', 'ACTIVATION');
    },
    end() {
      if (isOlder) return;
      sendExperience({
        eventType: 'rewards_activated',
        name: 'activation',
        type: 'other',
        region: 'rewards',
      });
    },
  };
}
