import { useWindowDimensions } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EligibiltyProgram } from '@/components/cards/EligibiltyProgram';
import { ageInModule } from '@/features/ageIn/state';
import { useGoToPage } from '@/links/useGoToPage';
import { recordTime } from '@/services/recordTime';
import { getPlanningCenter } from '../partContents';

export function PlanningCenter() {
  const dispatch = useDispatch();
  const data = useSelector(getPlanningCenter);
  const goToPage = useGoToPage();
  const { width, height } = useWindowDimensions();
  const recordVisit = () =>
    dispatch(
      ageInModule.actions.postAgeInRecordEventRequest({
        capability: 'DASHBOARD',
        subCapability: 'DASHBOARD',
        subSubCapability: 'VISIT_PLANNING_CENTER',
        eventRecordTimestamp: recordTime(),
      }),
    );
  return data ? (
    <EligibiltyProgram
      fillsRow
      imageName={width > height ? 'AgeInElderlyCoupleDashboard' : undefined}
      data={data}
      goToMedicarePage={link => goToPage({ on: 'card', link, type: 'dashboard default' })}
      postAgeInMedc={recordVisit}
    />
  ) : null;
}
