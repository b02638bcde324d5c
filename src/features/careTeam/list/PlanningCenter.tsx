import { myCareTeam } from '@/care/state';
import { PlanningCenterCard } from '@/features/ageIn/parts';
import { useAnswer } from '@/module/useAnswer';

const CONTENT = { doctype: 'carousalCard', contentType: 'medicareagein' };
const PAGE = { capability: 'GET_CARE', subCapability: 'MY_CARE_TEAM' };

export function PlanningCenter() {
  const { answer } = useAnswer(myCareTeam, myCareTeam.calls.getCareTeamAgeInContent, CONTENT);
  return <PlanningCenterCard data={answer?.data?.at(-1)?.body?.child} page={PAGE} type="care team" />;
}
