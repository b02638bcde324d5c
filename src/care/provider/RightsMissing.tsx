import { MissingNotice } from '@/components/page/MissingNotice';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { careTeamCalls } from '../calls/careTeamCalls';
import { myCareTeam } from '../state';

/** Replaces the buttons for changing the care team while it's unknown whether this member may do so. */
export function RightsMissing() {
  const { rightsMissing } = useTexts('careTeam');
  const rights = useAnswer(myCareTeam, careTeamCalls.getCareTeamInit, {}, { takesHeld: true });
  return rights.state === 'failed' ? (
    <MissingNotice askAgain={rights.retry}>{rightsMissing}</MissingNotice>
  ) : null;
}
