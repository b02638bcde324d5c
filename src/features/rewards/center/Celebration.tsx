import PartyPopper from 'lucide-react-native/icons/party-popper';
import { useDispatch, useStore } from 'react-redux';
import { AppModal } from '@/components/feedback/AppModal';
import { linkTarget } from '@/links/linkTarget';
import { getNavigationData } from '@/member/links/navigationKeys';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { Celebration as Milestone } from '@/services/member/rewards';
import { fill } from '@/texts/fill';
import { partnerOf } from '../partners';
import type { RewardsScreens } from '../screens';
import { rewardsDigital } from '../state';
import { pointsText } from '../total';
import { useIsOlder } from '../useIsOlder';
import { useRewardsLink } from '../useRewardsLink';

const NOTICE = 'thirdPartyDisclaimer';

/** The points of a milestone, such as 10000 for "group-10000-rewards". */
const pointsIn = ({ name = '' }: Milestone) => /-(\d+)-/.exec(name)?.[1];

/** Congratulates the member once when they have reached a milestone. */
export function Celebration() {
  const texts = useTexts('rewards');
  const dispatch = useDispatch();
  const { getState } = useStore<object>();
  const trackPress = useTrackPress();
  const { navigate } = useModule<RewardsScreens>();
  const openLink = useRewardsLink();
  const isOlder = useIsOlder();
  const { answer } = useAnswer(rewardsDigital, rewardsDigital.calls.getCelebrations, {});
  const [isSeen, setSeen] = useKeptState('celebration', false);
  const milestone = answer?.data?.celebrations?.[0];
  if (!milestone || isSeen) return null;

  const close = () => {
    const { name = null, id = null } = milestone;
    setSeen(true);
    trackPress({
      capability: 'REWARDS',
      subCapability: 'CELEBRATION',
      subSubCapability: name === 'iu65-50000-rewards' ? 'MILESTONE_IU65_50000' : 'MILESTONE_GROUP_10000',
    });
    dispatch(rewardsDigital.actions.updateCelebrationsRequest({ celebrationType: name, id }));
  };
  const goOn = () => {
    const { url } = milestone;
    sendEvent(
      'Rewards Center Page',
      'celebrations Scenario',
      'user clicked clebrations modal view activities button',
    );
    close();
    const openActivities = () => navigate('rewardsActivities');
    if (!url || isOlder) return openActivities();
    if (!url.includes(NOTICE)) return openLink(url, openActivities);
    const link = url.slice(url.indexOf('=') + 1);
    const contentKey = partnerOf(link, texts);
    if (contentKey) return navigate(NOTICE, { data: { link, contentKey } });
    if (linkTarget({ link }, getNavigationData(getState())))
      return navigate(NOTICE, { data: { data: { link } } });
    openActivities();
  };
  const points = pointsIn(milestone);
  return (
    <AppModal
      isVisible
      closable
      picture={PartyPopper}
      title={
        points ? fill(texts.celebration, { points: pointsText(points) }) : texts.celebrationWithoutPoints
      }
      message={texts.celebrationText}
      buttons={[{ title: texts.celebrationButton, onPress: goOn }]}
      onDismiss={close}
    />
  );
}
