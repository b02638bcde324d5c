import { MissingNotice } from '@/components/page/MissingNotice';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { careTeamCalls } from '../calls/careTeamCalls';
import { myCareTeam } from '../state';

/** Stands where the care team can be changed, while nobody knows whether this member may: the buttons for it are gone. */
export function RightsMissing() {
  const { rightsMissing } = useTexts('careTeam');
  const rights = useAnswer(myCareTeam, careTeamCalls.getCareTeamInit, {}, { takesHeld: true });
  return rights.state === 'failed' ? (
    <MissingNotice askAgain={rights.retry}>{rightsMissing}</MissingNotice>
  ) : null;
}
