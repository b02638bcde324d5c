import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { careTeamCalls } from '../calls/careTeamCalls';
import { myCareTeam } from '../state';

/** Stands where the care team can be changed, while nobody knows whether this member may: the buttons for it are gone. */
export function RightsMissing() {
  const { rightsMissing } = useTexts('careTeam');
  const { tryAgain } = useTexts('general');
  const rights = useAnswer(myCareTeam, careTeamCalls.getCareTeamInit, {}, { takesHeld: true });
  return rights.state === 'failed' ? (
    <MessageBanner level="warning" link={{ title: tryAgain, onPress: rights.retry }}>
      {rightsMissing}
    </MessageBanner>
  ) : null;
}
