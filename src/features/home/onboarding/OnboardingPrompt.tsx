import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppModal } from '@/components/AppModal';
import { getDashboardPromptItems } from '@/features/onboarding/selectors';
import { unboxYourPlan } from '@/features/onboarding/state';
import { sendEvent } from '@/services/analytics';
import { recordTime } from '@/services/recordTime';
import { getOrvStatus } from '@/session/contracts';
import { dashboard } from '@/session/dashboard';
import { useTexts } from '@/session/texts';
import { useHomeEvents } from '../useHomeEvents';
import { TaskList } from './TaskList';

type Step = 'COMPLETED' | 'CLOSE_CTA' | 'CLOSE_MODAL' | 'DONT_ASK_AGAIN';

/** Greets new members with their first steps, once until they say when to ask again. */
export function OnboardingPrompt() {
  const { dispatch, getState } = useStore<object>();
  const texts = useTexts('unBoxYourPlan');
  const events = useSelector(getDashboardPromptItems);
  const isWanted = useSelector((root: object) => dashboard.read(root).showUbypPromptFlag);
  const { tell, countLink } = useHomeEvents();

  const record = (step: Step) => {
    const event = events.find(({ subSubCapability }) => subSubCapability === `DASHBOARD_PROMPT_${step}`);
    dispatch(
      unboxYourPlan.actions.postRecordEventRequest({
        ...event,
        eventRecordTimestamp: recordTime(),
        additionalAttributes: {},
      }),
    );
    return event ?? {};
  };
  const close = () => dispatch(dashboard.actions.showUbypPrompt(false));
  const notNow = () => {
    countLink(record('CLOSE_CTA'), texts.notRightNow);
    close();
  };
  const neverAgain = () => {
    countLink(record('COMPLETED'), texts.dontAskAgain);
    const refusal = record('DONT_ASK_AGAIN');
    tell(refusal);
    countLink(refusal, texts.dontAskAgain);
    close();
  };
  const swipeAway = () => {
    record('CLOSE_MODAL');
    close();
  };

  const arrive = useEffectEvent(() => {
    if (!getOrvStatus(getState())) return;
    record('COMPLETED');
    sendEvent('modal_view', { modal_name: 'Unbox Your Plan' });
  });
  useEffect(() => {
    if (isWanted) arrive();
  }, [isWanted]);

  return (
    <AppModal
      isVisible={isWanted}
      place="bottom"
      title={texts.heading}
      message={texts.lead}
      buttons={[
        { title: texts.notRightNow, kind: 'outlined', onPress: notNow },
        { title: texts.dontAskAgain, kind: 'link', onPress: neverAgain },
      ]}
      onDismiss={swipeAway}
    >
      <TaskList leavePrompt={close} />
    </AppModal>
  );
}
