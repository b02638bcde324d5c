import type { Store } from 'redux';
import { login } from '@/session/login';

/** Tells the older platform of a visit to one of its pages, if it has signed the member in and counts their visits. */
export function trackVisit(
  { dispatch, getState }: Pick<Store<object>, 'dispatch' | 'getState'>,
  eventCode: string,
) {
  const { trackingEventCode } = login.read(getState()).loginObject ?? {};
  if (trackingEventCode) dispatch(login.actions.memberTrack({ eventCode, trackingEventCode }));
}
