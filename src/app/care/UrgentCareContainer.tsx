import { URGENT_CARE } from '@/care/kinds/codes';
import { useTexts } from '@/member/texts';
import { FindCareHost } from './FindCareHost';

/** For members who need care now: the nearest urgent care centers. */
export default function UrgentCareContainer() {
  const { urgentCareCenters: title } = useTexts('careTeam');
  return <FindCareHost wanted={{ title, categoryCode: URGENT_CARE }} />;
}
