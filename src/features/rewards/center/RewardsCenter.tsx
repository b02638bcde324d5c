import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { Columns } from '@/components/page/Columns';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useExperience } from '@/member/useExperience';
import { sendScreenView } from '@/services/analytics';
import { useActivities } from '../activities/useActivities';
import { JoinInvitation } from '../join/JoinInvitation';
import { JoinRewards } from '../join/JoinRewards';
import { NoRewards } from '../NoRewards';
import { useRewards } from '../useRewards';
import { Celebration } from './Celebration';
import { EarnMore } from './EarnMore';
import { Offers } from './Offers';
import { PointsCard } from './PointsCard';
import { SoFar } from './SoFar';
import { useCenterLinks } from './useCenterLinks';

/** The member's points, what they are worth, and how to earn more. */
export default function RewardsCenter() {
  const { rewardsTitle } = useTexts('rewards');
  const rewards = useRewards();
  const { init, activity, rules, isEligible } = rewards;
  // Requested together with the points, so that they arrive at the same time.
  const activities = useActivities(isEligible ? { range: [0, 100] } : undefined);
  const [isJoining, setJoining] = useState(false);
  const { openTerms } = useCenterLinks();
  useReportedVisit(rewardsTitle);

  const mayJoin = !useSelector(mayOnlyLook);
  const isCaregiver = useSelector(getCaregiverStatus);
  const hasJoined = rules.rewardsActivated === 'edit';
  const isShown = init.state === 'shown';
  // The points are at the top, so the content below waits for them. Otherwise it would move when they arrive.
  const isOnItsWay = isShown && isEligible && activity.state === 'loading';
  return (
    <>
      <AppHeader title="rewardsCenter" />
      {isShown && isEligible && !hasJoined ? (
        <JoinInvitation total={rewards.total} mayJoin={mayJoin} onJoin={() => setJoining(true)} />
      ) : (
        <Screen wide>
          <PageState state={isOnItsWay ? 'loading' : init.state} onRetry={init.retry}>
            {isEligible ? (
              <>
                <Columns>
                  <PointsCard rewards={rewards} />
                  <EarnMore total={rewards.total} activities={activities} />
                </Columns>
                <SoFar rewards={rewards} />
                <Offers isGroup={rewards.flags.isGroup === true} />
              </>
            ) : (
              <NoRewards />
            )}
          </PageState>
        </Screen>
      )}
      {isEligible && !isCaregiver ? <Celebration /> : null}
      {isJoining ? <JoinRewards onTerms={openTerms} onClose={() => setJoining(false)} /> : null}
    </>
  );
}

function useReportedVisit(title: string) {
  const { sendPageView } = useExperience('Rewards');
  // biome-ignore lint/correctness/useExhaustiveDependencies: sends the events once for each visit
  useEffect(() => {
    sendPageView({ title, subSection1: 'rewardsCenter' });
    sendScreenView('New Rewards Center');
  }, []);
}
