import { useStore } from 'react-redux';
import type { provider } from '@/care/olderSearch/state';
import { getPosition } from '@/care/place/getPosition';
import type { myCareTeam } from '@/care/state';
import { showAlert } from '@/components/feedback/showAlert';
import type { SuggestedProvider } from '@/services/member/findCareChoices';
import { ask } from '@/slices/flowMiddleware';

interface Lookup {
  /** Both platforms look it up, each with networks and a distance of its own. */
  actions: typeof myCareTeam.actions | typeof provider.actions;
  networks: string;
  distance: number;
  /** What the member is told where none is known. */
  title: string;
  message: string;
}

/** Finds the nearest office of a suggested provider. Nothing where none is known, and the member is told so. */
export function useNearestOffice({ actions, networks, distance, title, message }: Lookup) {
  const store = useStore<object>();
  return async ({ id = '', npi, lastName: name }: SuggestedProvider) => {
    const place = getPosition(store.getState());
    const request = { id, npi, name, distance, networks, ...place };
    const outcome = await ask(store, actions.closestLocationFilteredRequest(request));
    if (outcome.ended === 'succeeded') return outcome.answer as string | number;
    const forget = () => store.dispatch(actions.changeClosestLocationError(null));
    if (outcome.ended !== 'void') showAlert({ title, message, dismissable: false, onDismiss: forget });
    return undefined;
  };
}
