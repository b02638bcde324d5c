import { useSelector } from 'react-redux';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { rewardsDigital } from './state';
import { totalIn, withRedeemed } from './total';

const { getNewRewardsInit, postNewRewards } = rewardsDigital.calls;

/**
 * The data that all rewards pages need: the member's rights and what they have earned. All pages send the same
 * requests, so that they share the latest answers.
 */
export function useRewards() {
  const { layout } = useModule();
  const init = useAnswer(rewardsDigital, getNewRewardsInit, {});
  const { rules = {}, flags = {} } = init.answer?.data ?? {};
  /** Changes that the plan has confirmed, but may only show later. */
  const { redeemed, rewardsActivationSuccess } = useSelector(rewardsDigital.read);
  const isEligible = flags.isRewardsEligible === true;
  // Most members have rewards, so these are requested at the same time instead of after the first answer.
  const mayBeEligible = isEligible || init.state === 'loading';
  const activity = useAnswer(rewardsDigital, postNewRewards, mayBeEligible ? {} : undefined);
  const earned = activity.answer?.data;
  return {
    // If the answer doesn't mention rewards, that is treated as a failure, and not as a plan without any.
    init: { ...init, state: partState(init.state, flags.isRewardsEligible === undefined ? null : flags) },
    rules: rewardsActivationSuccess ? { ...rules, rewardsActivated: 'edit' as const } : rules,
    flags,
    /** False for plans without rewards. */
    isEligible,
    activity: { ...activity, state: partState(activity.state, earned?.rewardsTotal) },
    earned,
    total: withRedeemed(totalIn(earned, layout), redeemed),
  };
}

export type Rewards = ReturnType<typeof useRewards>;
