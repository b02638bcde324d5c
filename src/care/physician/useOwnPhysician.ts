import { useSelector } from 'react-redux';
import { dashboard } from '@/member/dashboard';
import { useAnswer } from '@/module/useAnswer';
import { getHmoOrPpo } from '../selectors';
import { myCareTeam } from '../state';

/** The member's primary care physician, for pages outside the care team. */
export function useOwnPhysician() {
  const plan = useSelector(getHmoOrPpo);
  const partyId = useSelector((root: object) => dashboard.read(root).partyId);
  const { answer } = useAnswer(
    myCareTeam,
    myCareTeam.calls.getMyCareTeam,
    { partyId, plan },
    { takesHeld: true },
  );
  return answer?.data?.primaryCarePhysician?.find(({ isCurrentPCP }) => isCurrentPCP);
}
