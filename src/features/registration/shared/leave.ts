import { showAlert } from '@/components/feedback/showAlert';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteArguments, RouteName } from '@/navigation/routeTable';

/** To the sign-in, with the user ID filled in where there is one. The phone may know somebody else's face: see `useVisit`. */
export const toSignIn = (userId?: string) => NavigationService.replace('login', { routeReset: true, userId });

/** From one way in to another, which gets as `typed` what it would ask for again. The first one doesn't stay below it. */
export function changeWay<Name extends RouteName>(...[name, params]: RouteArguments<Name>) {
  toSignIn();
  NavigationService.open<string>(name, params);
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
