/*
 * Shows an explanation with three panels and a way to ask for a call, and changes to the summary
 * once the member goes on. A kept flag decides which of the two is on the screen. Arriving,
 * opening panels and finishing are logged, and finishing also marks the task as done in the store.
 * Someone who may only look goes back without any of the finishing steps.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useWords } from '@/components/text/useWords';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { countPress } from '../countPress';
import { getHealthSurveyItems } from '../events';
import { getTaskRecord } from '../selectors';
import { unboxYourPlan } from '../state';
import { AllSet } from '../summary/AllSet';
import { useRecordStep } from '../useRecordStep';
import { CallForAssessment } from './CallForAssessment';

const { healthSurveyCompleted, hraCompleted } = unboxYourPlan.actions;

/** Explains why members with special needs answer questions about their health once a year, and how. */
export default function AssessmentEntry() {
  const { dispatch, getState } = useStore<object>();
  const texts = useTexts('unBoxYourPlan');
  const { goOn } = useWords();
  const { pop } = useModule();
  const isLooking = useSelector(mayOnlyLook);
  const record = useRecordStep(getHealthSurveyItems);
  const [isRead, setRead] = useKeptState('read', false);

  // An effect event sees the current values without being a dependency, so the effect below can
  // run on mount alone. If the page was already read, the summary is showing and the start must
  // not be logged again.
  const arrive = useEffectEvent(() => {
    if (isRead) return;
    sendEvent('ubyp_start_survey', {});
    sendScreenView('Unbox HRA (ORV) | Why Take HRA?');
    if (getTaskRecord(getState(), 'HEALTH_SURVEY')) record('EDUCATION_PAGE');
  });
  useEffect(() => arrive(), []);
  // On the summary, back returns to the explanation instead of leaving. Returning true marks the
  // press as handled.
  useHardwareBack(() => {
    setRead(false);
    return true;
  }, isRead);

  // Builds one handler for each panel. Opening the second one, for example, records
  // 'EDUCATION_ACCORDION_2_OPEN'.
  const toggle = (place: 1 | 2 | 3) => (isOpen: boolean) => {
    sendEvent('link_click', { link_text: texts[`accordionTitle${place}`], link_type: 'accordion' });
    record(`EDUCATION_ACCORDION_${place}_${isOpen ? 'OPEN' : 'CLOSE'}`);
  };
  const finish = () => {
    if (isLooking) return pop();
    record('EDUCATION_CONTINUE');
    countPress('Continue');
    sendEvent('ubyp_complete_survey', {});
    sendScreenView('Unbox HRA (ORV) | Summary');
    // The flag is read before the dispatches below, so their changes can't influence whether the
    // completion is recorded. A survey already flagged isn't recorded again.
    if (!unboxYourPlan.read(getState()).healthSurveyFlag) record('HEALTH_SURVEY_COMPLETED');
    dispatch(healthSurveyCompleted(true));
    dispatch(hraCompleted(true));
    setRead(true);
  };
  if (isRead) return <AllSet comingFrom="HRASurvey" />;
  return (
    <>
      <AppHeader title="unboxYourPlan" hideMenu />
      <Screen bottom={<AppButton title={goOn} onPress={finish} />}>
        <AppText variant="title" centered>
          {texts.hraTitle}
        </AppText>
        <AppText centered>{texts.hraDescription}</AppText>
        <RowCard>
          {([1, 2, 3] as const).map(place => (
            <CollapsiblePanel key={place} title={texts[`accordionTitle${place}`]} onToggle={toggle(place)}>
              <AppText>{texts[`accordionText${place}`]}</AppText>
            </CollapsiblePanel>
          ))}
        </RowCard>
        <CallForAssessment />
      </Screen>
    </>
  );
}
