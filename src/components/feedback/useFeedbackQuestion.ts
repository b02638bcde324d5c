import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import { showFeedback, showReview } from './inAppReview';
import { isDialogOpen, showAlert } from './showAlert';

/** In milliseconds: enough to see first that the task is done. */
const PAUSE = 3000;

/**
 * `const askForFeedback = useFeedbackQuestion('claimsDetail')`: call it when the member has completed
 * something. It asks whether they like the app, and if so, for a review.
 */
export function useFeedbackQuestion(category: string) {
  const trackPress = useTrackPress();
  const { appFeedbackTitle, appFeedback, no, yes } = useTexts('general');
  const tell = (answer: 'YES' | 'NO') => {
    trackPress({
      capability: 'FEEDBACK',
      subCapability: 'APP_FEEDBACK',
      subSubCapability: answer,
    });
    sendEvent('app_feedback', category, answer === 'YES' ? 'positive feedback' : 'negative feedback');
  };
  const like = () => {
    tell('YES');
    void showReview(category);
  };
  const navigation = useContext(NavigationContext);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const ask = async (): Promise<void> => {
    // While a dialog is open, such as a form, wait until it has closed.
    if (isDialogOpen()) return askForFeedback();
    // Over another page, the question would seem to be about that one, and it is asked only once.
    if (!(navigation?.isFocused() ?? true) || !(await showFeedback())) return;
    showAlert({
      title: appFeedbackTitle,
      message: appFeedback,
      buttons: [
        { title: yes, onPress: like },
        { title: no, onPress: () => tell('NO'), cancels: true },
      ],
    });
  };
  function askForFeedback() {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void ask(), PAUSE);
  }
  return askForFeedback;
}

/** Asks on a page that members open for an answer, once there is one. */
export function useFeedbackOnceShown(category: string, hasAnswer: boolean) {
  const askForFeedback = useFeedbackQuestion(category);
  const askOnceShown = useEffectEvent(() => {
    if (hasAnswer) askForFeedback();
  });
  useEffect(() => askOnceShown(), []);
}
