/*
 * Invites members who haven't joined yet, with an empty ring, the points that can be earned and
 * the buttons at the bottom. The ring and its 0 are fixed and not read from the total, of which
 * maxPoints alone is used. Joining itself is left to the parent through onJoin, while the link to
 * learn more comes from the rewards center's links and logs itself.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Donut } from '@/components/charts/Donut';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import type { RewardsTotal } from '@/services/member/rewards';
import { fill } from '@/texts/fill';
import { useCenterLinks } from '../center/useCenterLinks';
import { pointsText } from '../total';

interface JoinInvitationProps {
  /**
   * Without maxPoints, or with none to earn, the line about the points is left out.
   */
  total: RewardsTotal;
  /** False for people who may only look at somebody else's plan. */
  mayJoin: boolean;
  /**
   * Called without arguments after the press is logged. Nothing is awaited here, so progress and
   * failure are the parent's to show.
   */
  onJoin: () => void;
}

/** Invites members to join the rewards programme. */
export function JoinInvitation({ total: { maxPoints }, mayJoin, onJoin }: JoinInvitationProps) {
  const texts = useTexts('rewards');
  const trackPress = useTrackPress();
  // Goes to the button as it is, since it logs the press and opens the link in one.
  const { learnHowToJoin } = useCenterLinks();
  // Reached from the button alone, which is replaced by a note when mayJoin is false.
  const join = () => {
    sendEvent(
      'Rewards Center Page',
      'Activating rewards Scenario',
      'user has clicked Activation rewards button',
    );
    trackPress({
      capability: 'REWARDS',
      subCapability: 'INACTIVE_REWARDS_CENTER',
      subSubCapability: 'Join_My_Rewards',
    });
    // Comes last, so that both log entries are sent before the parent takes over.
    onJoin();
  };
  return (
    <Screen
      bottom={
        <>
          {mayJoin ? (
            <AppButton title={texts.inActiveRewardsButtonTwo} onPress={join} />
          ) : (
            <AppText variant="note">{texts.joinNotYours}</AppText>
          )}
          <AppButton kind="link" title={texts.inActiveRewardsButtonOne} onPress={learnHowToJoin} />
        </>
      }
    >
      <AppText variant="title">{texts.inActiveRewardsTitle}</AppText>
      <AppText>{texts.inActiveRewardsDesc}</AppText>
      <View style={styles.ring}>
        <Donut values={[0]} limit={1} size={190}>
          <AppText variant="amountLarge">0</AppText>
          <AppText variant="note">{texts.inActiveEarnedPoints}</AppText>
        </Donut>
        {maxPoints ? <BoldText>{fill(texts.pointsToEarn, { most: pointsText(maxPoints) })}</BoldText> : null}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ ring: { alignItems: 'center', gap: 15, paddingVertical: 15 } });
