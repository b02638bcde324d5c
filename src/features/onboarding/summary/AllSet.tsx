import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { CallForAssessment } from '../assessment/CallForAssessment';
import type { Finished } from '../useHandOffs';
import { SummaryPage } from './SummaryPage';

interface AllSetProps {
  /** The task that this page completes. */
  comingFrom: Exclude<Finished, 'accountSetup'>;
}

/** The end of a task: what has been done, the remaining tasks, and a button to the home. */
export function AllSet({ comingFrom }: AllSetProps) {
  const texts = useTexts('unBoxYourPlan');
  const title = {
    healthSurvey: texts.surveyEnd,
    exploreMyPlan: texts.tourEnd,
    HRASurvey: texts.hraCompletedTitle,
  }[comingFrom];
  return (
    <SummaryPage comingFrom={comingFrom} title={title}>
      {comingFrom === 'HRASurvey' ? (
        <>
          <AppText>{texts.hraCompletedDescription}</AppText>
          <AppButton
            title={texts.HEALTH_SURVEY_button}
            onPress={() => NavigationService.navigate('assessments', { type: 'openHRA' })}
          />
          <CallForAssessment />
        </>
      ) : null}
    </SummaryPage>
  );
}
