import { useWindowDimensions } from 'react-native';
import { useDispatch } from 'react-redux';
import { EligibiltyProgram } from '@/components/cards/EligibiltyProgram';
import { ageInModule } from '@/features/ageIn/state';
import { useGoToPage } from '@/links/useGoToPage';
import { myAccount } from '@/member/account';
import { useAnswer } from '@/module/useAnswer';
import { recordTime } from '@/services/recordTime';

const CONTENT = { doctype: 'carousalCard', contentType: 'medicareagein' };

/** The way to the planning center, for members who will soon have Medicare. */
export function PlanningCenter() {
  const dispatch = useDispatch();
  const goToPage = useGoToPage();
  const { width, height } = useWindowDimensions();
  const { answer } = useAnswer(myAccount, myAccount.calls.getAccountAgeInContent, CONTENT);
  const data = answer?.data?.at(-1)?.body?.child;
  const recordVisit = () =>
    dispatch(
      ageInModule.actions.postAgeInRecordEventRequest({
        capability: 'FIND_CARE',
        subCapability: 'FIND_CARE_SEARCH',
        subSubCapability: 'VISIT_PLANNING_CENTER',
        eventRecordTimestamp: recordTime(),
      }),
    );
  return data ? (
    <EligibiltyProgram
      data={data}
      imageName={`ElderlyFriendsToastingWithLemonade${width > height ? 'Landscape' : ''}`}
      goToMedicarePage={link => goToPage({ on: 'card', link, type: 'find care dashboard' })}
      postAgeInMedc={recordVisit}
    />
  ) : null;
}
