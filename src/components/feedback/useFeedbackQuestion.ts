import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import { showFeedback, showReview } from './inAppReview';
import { isDialogOpen, showAlert } from './showAlert';

/** Long enough to see first that the task is done. */
const PAUSE = 3000;

/**
 * `const askForFeedback = useFeedbackQuestion('claimsDetail')`, called when the member has completed something: asks
 * whether they like the app, and those who do for a review.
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
    // Somebody who fills in a form over the page is asked afterwards.
    if (isDialogOpen()) return askForFeedback();
    // Over another page the question would be about something else, and it is asked only once.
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

/** Asks on a page that members come to for an answer, once it has one for them. */
export function useFeedbackOnceShown(category: string, hasAnswer: boolean) {
  const askForFeedback = useFeedbackQuestion(category);
  const askOnceShown = useEffectEvent(() => {
    if (hasAnswer) askForFeedback();
  });
  useEffect(() => askOnceShown(), []);
}
