/*
 * Loads the yearly points and shows them in a section whose button leads to the member's rewards.
 * The hook and the component are separate: the caller runs useYearlyPoints and passes its result
 * as props, so it can also use the request's state in `parts` for the page as a whole.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { YearSoFar } from '@/features/rewards/parts';
import { getOrvStatus } from '@/member/plan/contracts';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { isPellar } from '@/themes/brand';
import { careLaunchpad } from '../state';
import { useCareEvents } from '../useCareEvents';
import { useCareTexts } from '../useCareTexts';
import { useWallet } from '../useWallet';

export function useYearlyPoints() {
  const hasWallet = useWallet() !== undefined;
  const isMedicare = useSelector(getOrvStatus);
  // Points need both a wallet and a member outside Medicare. Otherwise the request below gets
  // undefined instead of parameters, and `parts` is empty.
  const countsPoints = hasWallet && !isMedicare;
  const points = useAnswer(
    careLaunchpad,
    careLaunchpad.calls.getCareLaunchRewardsRequest,
    countsPoints ? {} : undefined,
  );
  return {
    countsPoints,
    total: points.answer?.data?.rewardsTotal,
    parts: countsPoints ? [points] : [],
  };
}

/** The member's rewards this year, with their points if the plan counts any. Hidden for plans without rewards. */
export function RewardsSoFar({ countsPoints, total }: ReturnType<typeof useYearlyPoints>) {
  const texts = useCareTexts();
  const isMedicare = useSelector(getOrvStatus);
  const tell = useCareEvents('MY_HEALTH_CENTER');
  const wallet = useWallet();
  // Where points count, a missing total or a maxPoints of 0 hides the section, so it is also
  // absent until the answer arrives. Where they don't, a wallet is enough and the card can fall
  // back to its text.
  if (!wallet || (countsPoints && !total?.maxPoints)) return null;
  const open = () => {
    if (isPellar) tell('MY_ACTIVITY_SUMMARY_VIEW_MY_WALLET');
    else tell(isMedicare ? 'HEALTHY_VASKA_GO_NOW' : 'ARDEVO_LEARN_MORE');
    sendEvent('Care Launchpad Page', 'Rewards Scenario', 'user has clicked rewards Button');
    // `wallet` is the function from useWallet that opens the rewards for everyone else.
    if (isMedicare && !isPellar)
      NavigationService.navigate('rewardsCenter', { screen: 'healthyVaskaRewards' });
    else wallet();
  };
  return (
    <View style={{ gap: 10 }}>
      <SectionHeading title={texts.rewardsTitle} link={{ title: texts.rewardsButton, onPress: open }} />
      <Card>{total ? <YearSoFar total={total} /> : <AppText>{texts.rewardsTextM}</AppText>}</Card>
    </View>
  );
}
