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

/** In milliseconds. After that, others may have changed what the home shows. */
const GOOD_FOR = 5 * 60_000;
const NOTHING: readonly PayloadAction[] = [];

function askForUrgent({ dispatch, getState }: Store<object>) {
  for (const request of urgentRequests(getState())) if (!isRunning(getState(), request)) dispatch(request);
}

/** Of new messages the tab bar gets a word in place of an answer. */
const isMissing = (outcome?: Outcome) =>
  outcome?.ended === 'failed' || (outcome?.ended === 'succeeded' && outcome.answer === 'Error');

/** Resolves to those that failed. */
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
    // What can wait would take the places that it leaves to others.
    .sort((one, other) => Number(canWait(one)) - Number(canWait(other)));
  const missing = await askFor(store, requests);
  if (!missing.length) return NOTHING;
  store.dispatch(changeHeldHome(null));
  return missing;
}

/**
 * What every home does when it opens. All data is asked for at once: what is held from an earlier visit stays on show
 * until the newer answer comes, and each part of the home tells by itself when its own is missing. Whoever comes back
 * soon, and has changed nothing, finds what was there: only what is urgent is read again. What a bad line has lost is
 * asked for again by itself. A home that another page covers from the start asks for nothing until it is seen.
 */
export function useArrival(layout: string, isCovered = false) {
  const store = useStore<object>();
  const today = useToday();
  const [missing, setMissing] = useState(NOTHING);
  const arrive = () => void askForAll(store, layout).then(setMissing);
  const arriveFirst = useEffectEvent(arrive);
  useAskAgain(missing.length ? 'failed' : 'shown', async () => setMissing(await askFor(store, missing)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new day brings other deadlines
  useEffect(() => {
    if (isCovered) return;
    sendScreenView('Dashboard');
    arriveFirst();
    store.dispatch(pushDevice.actions.receivePush(layout));
  }, [store, layout, isCovered, today]);
  useOnReturn(arrive);
}
