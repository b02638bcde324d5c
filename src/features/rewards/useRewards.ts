import { useSelector } from 'react-redux';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { rewardsDigital } from './state';
import { totalIn, withRedeemed } from './total';

const { getNewRewardsInit, postNewRewards } = rewardsDigital.calls;

/**
 * What the pages of the rewards begin with: the member's rights, and what they have earned. All of them ask the same
 * questions, so that a page that was covered knows what another has heard since.
 */
export function useRewards() {
  const { layout } = useModule();
  const init = useAnswer(rewardsDigital, getNewRewardsInit, {});
  const { rules = {}, flags = {} } = init.answer?.data ?? {};
  /** What the plan has confirmed, and may show later. */
  const { redeemed, rewardsActivationSuccess } = useSelector(rewardsDigital.read);
  const isEligible = flags.isRewardsEligible === true;
  // Most members have rewards: nobody waits for two answers, one after the other.
  const mayBeEligible = isEligible || init.state === 'loading';
  const activity = useAnswer(rewardsDigital, postNewRewards, mayBeEligible ? {} : undefined);
  const earned = activity.answer?.data;
  return {
    // Nobody is told that a plan has no rewards because nothing was said of them.
    init: { ...init, state: partState(init.state, flags.isRewardsEligible === undefined ? null : flags) },
    rules: rewardsActivationSuccess ? { ...rules, rewardsActivated: 'edit' as const } : rules,
    flags,
    /** Some plans have no rewards. */
    isEligible,
    activity: { ...activity, state: partState(activity.state, earned?.rewardsTotal) },
    earned,
    total: withRedeemed(totalIn(earned, layout), redeemed),
  };
}

export type Rewards = ReturnType<typeof useRewards>;
