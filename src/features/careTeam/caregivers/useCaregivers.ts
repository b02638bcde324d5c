import { myCareTeam } from '@/care/state';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useWhose } from '../share/useSharing';

const { getCareTeamInit, getFriendsAndFamily } = myCareTeam.calls;

/** The people who may see the member's plan or act for the member, and what the signed-in person may change. */
export function useCaregivers() {
  useAnswer(myCareTeam, getCareTeamInit, {}, { takesHeld: true });
  const { state, answer, retry } = useAnswer(myCareTeam, getFriendsAndFamily, useWhose());
  const caregivers = answer?.data?.friendsAndFamily;
  return { state: partState(state, caregivers), retry, caregivers: caregivers ?? [] };
}
