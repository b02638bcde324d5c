import { useDispatch } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { EligibiltyProgram } from '@/components/cards/EligibiltyProgram';
import { ageInModule } from '@/features/ageIn/state';
import { useGoToPage } from '@/links/useGoToPage';
import { useAnswer } from '@/module/useAnswer';
import { recordTime } from '@/services/recordTime';

const CONTENT = { doctype: 'carousalCard', contentType: 'medicareagein' };

/** The way to the planning center, for members who will soon have Medicare. */
export function PlanningCenter() {
  const dispatch = useDispatch();
  const goToPage = useGoToPage();
  const { answer } = useAnswer(myCareTeam, myCareTeam.calls.getCareTeamAgeInContent, CONTENT);
  const data = answer?.data?.at(-1)?.body?.child;
  const recordVisit = () =>
    dispatch(
      ageInModule.actions.postAgeInRecordEventRequest({
        capability: 'GET_CARE',
        subCapability: 'MY_CARE_TEAM',
        subSubCapability: 'VISIT_PLANNING_CENTER',
        eventRecordTimestamp: recordTime(),
      }),
    );
  return data ? (
    <EligibiltyProgram
      data={data}
      goToMedicarePage={link => goToPage({ on: 'card', link, type: 'care team' })}
      postAgeInMedc={recordVisit}
    />
  ) : null;
}
