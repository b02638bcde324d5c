import { showAlert } from '@/components/feedback/showAlert';
import { NavigationService } from '@/navigation/NavigationService';

/** To the sign-in, with the user ID filled in where there is one. The phone may know somebody else's face: see `useVisit`. */
export const toSignIn = (userId?: string) => NavigationService.replace('login', { routeReset: true, userId });

/** From one way in to another: the first one doesn't stay below it, with what was typed there. */
export function changeWay(route: 'registration' | 'resetPassword' | 'forgotUserID') {
  toSignIn();
  NavigationService.navigate(route);
}

/** The plan no longer knows who this is. */
export function startAgain(texts: { tokenExpiredTitle: string; tokenExpired: string }) {
  NavigationService.replace('login', { origin: 'tokenExpired' });
  showAlert({ title: texts.tokenExpiredTitle, message: texts.tokenExpired });
}

interface Question {
  question: string;
  /** What is lost. */
  note?: string;
  yes: string;
  no: string;
}

/** Before somebody gives up what they have begun. */
export const askToStop = ({ question, note, yes, no }: Question, stop: () => void = toSignIn) =>
  showAlert({
    title: question,
    message: note,
    buttons: [
      { title: yes, onPress: () => stop() },
      { title: no, cancels: true },
    ],
  });
