import type { Store } from 'redux';
import { login } from '@/session/login';

/** Reports a visit to an older page, if the older platform has signed the member in and counts visits. */
export function trackVisit(
  { dispatch, getState }: Pick<Store<object>, 'dispatch' | 'getState'>,
  eventCode: string,
) {
  const { trackingEventCode } = login.read(getState()).loginObject ?? {};
  if (trackingEventCode) dispatch(login.actions.memberTrack({ eventCode, trackingEventCode }));
}
