import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { useToday } from '@/components/calendar/useToday';
import { useAskAgain } from '@/components/page/useAskAgain';
import { pushDevice } from '@/features/notifications/state';
import { dashboard } from '@/member/dashboard';
import { useOnReturn } from '@/navigation/useOnReturn';
import { sendScreenView } from '@/services/analytics';
import type { PayloadAction } from '@/slices/actions';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { isRunning } from '@/slices/isRunning';
import { canWait, homeRequests, urgentRequests } from './homeRequests';

const { changeHeldHome } = dashboard.actions;

/** In milliseconds. After this time, other people or devices may have changed the home's data. */
const GOOD_FOR = 5 * 60_000;
const NOTHING: readonly PayloadAction[] = [];

function askForUrgent({ dispatch, getState }: Store<object>) {
  for (const request of urgentRequests(getState())) if (!isRunning(getState(), request)) dispatch(request);
}

/** If the new messages can't be loaded, the answer is the text "Error". */
const isMissing = (outcome?: Outcome) =>
  outcome?.ended === 'failed' || (outcome?.ended === 'succeeded' && outcome.answer === 'Error');

/** Resolves to the requests that failed. */
async function askFor(store: Store<object>, requests: readonly PayloadAction[]) {
  const outcomes = await Promise.all(
    requests.map(request => ask(store, request, { canWait: canWait(request), isQuestion: true })),
  );
  return requests.filter((_request, place) => isMissing(outcomes[place]));
}

async function askForAll(store: Store<object>, layout: string) {
  const { heldHome } = dashboard.read(store.getState());
  if (heldHome?.layout === layout && Date.now() - heldHome.since < GOOD_FOR) {
    askForUrgent(store);
    return NOTHING;
  }
  store.dispatch(changeHeldHome({ layout, since: Date.now() }));
  const requests = homeRequests(store.getState(), layout)
    .filter(request => !isRunning(store.getState(), request))
    // Requests that can wait come last, because they would otherwise use the connections that the others need.
    .sort((one, other) => Number(canWait(one)) - Number(canWait(other)));
  const missing = await askFor(store, requests);
  if (!missing.length) return NOTHING;
  store.dispatch(changeHeldHome(null));
  return missing;
}

/**
 * Loads the data of a home when it opens, all at once. Earlier data stays visible until the new answer arrives, and
 * each part of the home reports if its own data is missing. If the member returns soon and has changed nothing, only
 * urgent data is loaded again. Requests that failed because of a poor connection are repeated automatically. A home
 * that another page covers from the start loads nothing until it becomes visible.
 */
export function useArrival(layout: string, isCovered = false) {
  const store = useStore<object>();
  const today = useToday();
  const [missing, setMissing] = useState(NOTHING);
  const arrive = () => void askForAll(store, layout).then(setMissing);
  const arriveFirst = useEffectEvent(arrive);
  useAskAgain(missing.length ? 'failed' : 'shown', async () => setMissing(await askFor(store, missing)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: deadlines change with the day
  useEffect(() => {
    if (isCovered) return;
    sendScreenView('Dashboard');
    arriveFirst();
    store.dispatch(pushDevice.actions.receivePush(layout));
  }, [store, layout, isCovered, today]);
  useOnReturn(arrive);
}
