/*
 * Shows the task list in a modal at the bottom of the home while the store's flag asks for it.
 * Each way out records its own event and then clears the flag, which hides the modal. The buttons
 * also count a link press, using the event that `record` returns, so recording has to come first.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppModal } from '@/components/feedback/AppModal';
import { useIsAlertOpen } from '@/components/feedback/showAlert';
import { getDashboardPromptItems, useRecordStep } from '@/features/onboarding/parts';
import { dashboard } from '@/member/dashboard';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { EventRecord } from '@/services/member/session';
import { useHomeEvents } from '../useHomeEvents';
import { TaskList } from './TaskList';

/** Shows new members their first tasks. It appears until they choose when to be reminded. */
export function OnboardingPrompt() {
  const { dispatch, getState } = useStore<object>();
  const texts = useTexts('unBoxYourPlan');
  const record = useRecordStep(getDashboardPromptItems, { isAtHome: true });
  const isAtHome = useIsFocused();
  const isAlertOpen = useIsAlertOpen();
  // Leaving the home hides the prompt without clearing the flag, so it returns with the home.
  const isWanted = useSelector((root: object) => dashboard.read(root).showUbypPromptFlag) && isAtHome;
  const { tell, countLink } = useHomeEvents();

  // Events for the prompt's links don't include `language`.
  const count = (event: EventRecord, text: string) => countLink(event, text, { language: undefined });
  const close = () => dispatch(dashboard.actions.showUbypPrompt(false));
  const notNow = () => {
    count(record('DASHBOARD_PROMPT_CLOSE_CTA'), texts.notRightNow);
    close();
  };
  const neverAgain = () => {
    count(record('DASHBOARD_PROMPT_COMPLETED'), texts.dontAskAgain);
    // The refusal is recorded once, and the same event is then used for both `tell` and `count`.
    const refusal = record('DASHBOARD_PROMPT_DONT_ASK_AGAIN');
    tell(refusal);
    count(refusal, texts.dontAskAgain);
    close();
  };
  const swipeAway = () => {
    record('DASHBOARD_PROMPT_CLOSE_MODAL');
    close();
  };

  // As an effect event, this reads the current state without becoming a dependency of the effect.
  // Without an ORV status, nothing is recorded.
  const arrive = useEffectEvent(() => {
    if (!getOrvStatus(getState())) return;
    record('DASHBOARD_PROMPT_COMPLETED');
    sendEvent('modal_view', { modal_name: 'Unbox Your Plan' });
  });
  // Depends on `isWanted` and not on the modal's visibility. An alert that hides the prompt for a
  // moment therefore doesn't count as another arrival, but coming back to the home does.
  useEffect(() => {
    if (isWanted) arrive();
  }, [isWanted]);

  return (
    <AppModal
      isVisible={isWanted && !isAlertOpen}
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
