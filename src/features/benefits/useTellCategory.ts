import { useDispatch } from 'react-redux';
import { fetchEvent } from '@/member/medcNavEvents';
import { settings } from '@/session/settings';

/** Lets the back end know which category the member looks through, if it counts that one. */
export function useTellCategory() {
  const dispatch = useDispatch();
  return (key: string) => {
    const event = fetchEvent(key);
    if (event) dispatch(settings.actions.logEventRequest(event));
  };
}
