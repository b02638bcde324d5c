import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import { getPosition } from '@/care/place/getPosition';
import type { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import type { SuggestedProvider } from '@/services/member/findCareChoices';
import type { Brings } from '@/slices/actions';
import type { StandardFailure } from '@/slices/call';
import { ask } from '@/slices/flowMiddleware';
import type { provider } from './search/state';

const NO_OFFICE = '-1';

interface Lookup {
  /** Both platforms can look this up, each with its own networks and distance. */
  actions: typeof myCareTeam.actions | typeof provider.actions;
  networks: string;
  distance: number;
  /** The message if no office is found. */
  title: string;
  message: string;
}

/** Whether the plan has searched and found no office, as opposed to a failure. */
const isAnswered = (failure: unknown) =>
  String((failure as StandardFailure | undefined)?.response.data) === NO_OFFICE;

/**
 * Finds the nearest office of a suggested provider. Undefined if there is none, in which case the member is told, or if
 * they have left the page.
 */
export function useNearestOffice({ actions, networks, distance, title, message }: Lookup) {
  const store = useStore<object>();
  const isHere = useIsHere();
  const { serviceErrorTitle, serviceError } = useTexts('general');
  const failed = { title: serviceErrorTitle, message: serviceError };
  return async ({ id = '', npi, lastName: name }: SuggestedProvider) => {
    const place = getPosition(store.getState());
    const question = { id, npi, name, distance, networks, ...place };
    const request: UnknownAction & Brings<string | number, unknown> =
      actions.closestLocationFilteredRequest(question);
    const outcome = await ask(store, request);
    if (outcome.ended === 'void' || !isHere.current) return undefined;
    if (outcome.ended === 'succeeded') return outcome.answer ?? undefined;
    const forget = () => store.dispatch(actions.changeClosestLocationError(null));
    const words = isAnswered(outcome.failure) ? { title, message } : failed;
    showAlert({ ...words, dismissable: false, onDismiss: forget });
    return undefined;
  };
}
