import type { Store, UnknownAction } from 'redux';
import { ask } from '@/slices/flowMiddleware';
import { isRunning } from '@/slices/isRunning';
import { getHomeAddress } from '../select/memberAddresses';
import { myCareTeam } from '../state';
import { startQuestion } from './useFindCareStart';

const { actions } = myCareTeam;

/** Loads what every search needs: the plan's rules, and whether the member's home is in the plan's state. */
export function prepareSearch(store: Store<object>) {
  const root = store.getState();
  const { findCareInitSuccess, careTeamInitSuccess, locationStateIndexSuccess } = myCareTeam.read(root);
  const address = getHomeAddress(root);
  const requests: (UnknownAction | false | '' | undefined)[] = [
    !findCareInitSuccess && actions.actionFindCareInitRequest(startQuestion(root)),
    !careTeamInitSuccess && actions.actionCareTeamInitRequest({}),
    !locationStateIndexSuccess &&
      address &&
      actions.actionGetLocationStateIndexRequest({ zipCode: '', address }),
  ];
  for (const request of requests)
    if (request && !isRunning(root, request)) void ask(store, request, { canWait: true, isQuestion: true });
}
