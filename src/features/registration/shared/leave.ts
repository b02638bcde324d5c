import { showAlert } from '@/components/feedback/showAlert';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteArguments, RouteName } from '@/navigation/routeTable';

/**
 * Returns to the sign-in page and fills in the user id, if there is one. `routeReset` is needed because the phone may
 * have stored another person's sign-in: see `useVisit`.
 */
export const toSignIn = (userId?: string) => NavigationService.replace('login', { routeReset: true, userId });

/**
 * Switches from one of these flows to another, and passes on what it would ask for again as `typed`. The first one is
 * closed.
 */
export function changeWay<Name extends RouteName>(...[name, params]: RouteArguments<Name>) {
  toSignIn();
  NavigationService.open<string>(name, params);
}

/** The token has expired, so the person must start again. */
export function startAgain(texts: { tokenExpiredTitle: string; tokenExpired: string }) {
  NavigationService.replace('login', { origin: 'tokenExpired' });
  showAlert({ title: texts.tokenExpiredTitle, message: texts.tokenExpired });
}

interface Question {
  question: string;
  /** What the person would lose. */
  note?: string;
  yes: string;
  no: string;
}

/** Asks for confirmation before cancelling. */
export const askToStop = ({ question, note, yes, no }: Question, stop: () => void = toSignIn) =>
  showAlert({
    title: question,
    message: note,
    buttons: [
      { title: yes, onPress: () => stop() },
      { title: no, cancels: true },
    ],
    // A press beside it may be a slow second one on "Cancel".
    dismissable: 'byKey',
  });
