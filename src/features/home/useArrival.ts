import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { pushDevice } from '@/features/notifications/state';
import { sendScreenView } from '@/services/analytics';
import { isRunning } from '@/slices/isRunning';
import { homeRequests } from './homeRequests';

/**
 * What every home does when it opens. All data is asked for at once: what is held from an earlier visit stays on show
 * until the newer answer comes, and each part of the home tells by itself when its own is missing. A home that another
 * page covers from the start asks for nothing.
 */
export function useArrival(layout: string, isCovered = false) {
  const store = useStore<object>();
  useEffect(() => {
    if (isCovered) return;
    sendScreenView('Dashboard');
    for (const request of homeRequests(store.getState(), layout))
      if (!isRunning(store.getState(), request)) store.dispatch(request);
    store.dispatch(pushDevice.actions.receivePush(layout));
  }, [store, layout, isCovered]);
}
