/*
 * Introduces the assessment with points and an overview from the editors' content, then lets the
 * member start or skip it. Arriving is recorded once on mount, and starting records a second step
 * for members without Medicare. Starting also moves the onboarding on and opens the assessment's
 * web page. The buttons lie outside the PageState, so they can be used while the content loads or
 * after it fails.
 */
import Check from 'lucide-react-native/icons/check';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { StepPage } from '@/components/form/StepPage';
import { openWebPage } from '@/components/outside/openWebPage';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { getOrvStatus } from '@/member/plan/contracts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import type { Answered } from '@/module/useAnswer';
import type { ContentItem } from '@/services/member/content';
import type { SummaryItem } from '@/services/member/onboarding';
import { writtenRecordTime } from '@/services/recordTime';
import type { Envelope } from '@/services/response';
import { colors } from '@/themes/colors';
import { countPress } from '../countPress';
import { getHealthSurveyItems } from '../events';
import { useRecordStep } from '../useRecordStep';
import { readAssessment } from './assessmentContent';

/**
 * The English and Spanish wording of the button, compared with the shown text to choose the
 * recorded step. If the wording changes in the texts but not here, the step becomes
 * START_ASSESSMENT.
 */
const LETS_GO = ["Let's Go!", '¡Vamos!'];

interface AssessmentViewProps {
  content: Answered<Envelope<(ContentItem | SummaryItem)[]>>;
  onContinue: () => void;
  onSkip: () => void;
  onBack: () => void;
}

/** Explains what the longer assessment on the plan's website is for. */
export function AssessmentView({ content, onContinue, onSkip, onBack }: AssessmentViewProps) {
  const texts = useTexts('unBoxYourPlan');
  const { ubypBeginAssessmentLink } = useTexts('dashboard');
  const { unboxYourPlan: header } = useTexts('appNavigation');
  const isMedicare = useSelector(getOrvStatus);
  const isLooking = useSelector(mayOnlyLook);
  const record = useRecordStep(getHealthSurveyItems, { writeTime: writtenRecordTime });
  const arrive = useEffectEvent(() => record('PERSONAL_HEALTH_ASSESSMENT'));
  // The void keeps the effect from returning a value, which React would take for a cleanup
  // function.
  useEffect(() => void arrive(), []);

  // onContinue doesn't depend on the link. If the texts have none, the onboarding still moves on
  // and just the web page is left out.
  const start = () => {
    if (!isMedicare) record(LETS_GO.includes(texts.letsGo) ? 'LETS_GO' : 'START_ASSESSMENT');
    onContinue();
    if (ubypBeginAssessmentLink) openWebPage(ubypBeginAssessmentLink);
    countPress(texts.letsGo);
  };
  // The points serve as React keys below, as do the bold pieces of the overview, so equal texts
  // within one list would clash.
  const { heading, points, overview } = readAssessment((content.answer?.data ?? []) as ContentItem[]);
  // Members who may only look don't get the start button, but "not now" stays so that they can
  // leave the page. The editors' heading takes precedence over the built-in title.
  return (
    <StepPage
      header={header}
      onBack={onBack}
      task={texts.assessmentStep}
      title={heading || texts.assessmentTitle}
      bottom={
        <>
          {isLooking ? null : <AppButton title={texts.letsGo} onPress={start} />}
          <AppButton kind="outlined" title={texts.notNow} onPress={onSkip} />
        </>
      }
    >
      <PageState state={partState(content.state, points)} onRetry={content.retry}>
        {points.map(point => (
          <View key={point} style={styles.point}>
            <Icon of={Check} size={20} color={colors.systemPositiveDark} />
            <AppText style={styles.text}>{point}</AppText>
          </View>
        ))}
        <AppText centered>
          {overview.map(({ text, isBold }) =>
            isBold ? (
              <AppText key={text} variant="bodyBold">
                {text}
              </AppText>
            ) : (
              text
            ),
          )}
        </AppText>
      </PageState>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', gap: 10 },
  text: { flex: 1 },
});
