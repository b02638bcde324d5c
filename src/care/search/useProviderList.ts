import { useEffect, useEffectEvent } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { type Read, useAnswer } from '@/module/useAnswer';
import type { OutOfStateList, ProviderList } from '@/services/member/findCare';
import { creatorOf, flowEnded } from '@/slices/actions';
import type { Slice } from '@/slices/makeSlice';
import { getSearchedMember, providerMapList } from '../selectors';
import { searchCalls } from '../slice/searchCalls';
import { myCareTeam } from '../state';
import { loadCosts } from './loadCosts';
import { entityTypeOf } from './outOfState';
import { type SearchRules, useSearchRequest } from './useSearchRequest';

const care: Slice = myCareTeam;
const ONCE = { takesHeld: true };

function useList({ request, requestAway, isAway, tellsCosts }: ReturnType<typeof useSearchRequest>) {
  const call: Read = tellsCosts
    ? searchCalls.getEpsFindCareProvidersList
    : searchCalls.getFindCareProvidersList;
  const here = useAnswer(care, call, request, ONCE);
  const away = useAnswer(myCareTeam, searchCalls.getOosFindCareRequest, requestAway, ONCE);
  return isAway
    ? { ...away, call: searchCalls.getOosFindCareRequest, question: requestAway }
    : { ...here, answer: here.answer as ProviderList | null, call, question: request };
}

/** One page of the providers that were found. Their costs come into the same rows as soon as they are known. */
export function useProviderList(rules: SearchRules) {
  const dispatch = useDispatch();
  const sought = useSearchRequest(rules);
  const { isAway } = sought;
  const { state, answer, retry, call, question } = useList(sought);
  const { startNumber, endNumber, costWait } = useSelector((root: object) => {
    const held = myCareTeam.read(root);
    return { startNumber: held.startNumber, endNumber: held.endNumber, costWait: held.costWait };
  }, shallowEqual);
  const partyId = useSelector(getSearchedMember)?.individualptyid;
  const providerType = useSelector((root: object) => entityTypeOf(myCareTeam.read(root)));

  const { providerList, totalCount = 0, hash = '' } = answer?.provider ?? {};
  const { hashValue, billingCode } = (answer ?? {}) as OutOfStateList;
  const search = JSON.stringify(question);
  const list = isAway ? `${startNumber} ${search}` : (search ?? '');
  const isPriced = Boolean(hash || hashValue);

  const wait = useEffectEvent(() => {
    if (costWait?.list === list) return;
    if (costWait && !costWait.isOver) {
      dispatch(flowEnded(loadCosts.type));
      dispatch(myCareTeam.actions.changeCostWait(null));
    }
    if (!isPriced) return;
    // The costs of the whole list are there once those of its first page are.
    const isLoaded = isAway && costWait?.isOver && costWait.list.endsWith(String(search));
    dispatch(
      loadCosts({
        list,
        request: {
          webOrigin: 'digital',
          partyId,
          providerType,
          procedureCode: billingCode ?? sought.request?.procedurecode,
          hash: isLoaded ? '' : hash || hashValue,
        },
        listAgain: isAway ? undefined : creatorOf(care.typeOf(call.request))(question),
      }),
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each list is waited for once, unless its wait was ended
  useEffect(() => wait(), [list, isPriced, costWait === null]);

  const shown = isAway ? providerList?.slice(startNumber - 1, endNumber) : providerList;
  return {
    state,
    retry,
    isAway,
    providers: (shown ?? []).map(providerMapList),
    total: totalCount,
    hash: hash || hashValue,
    isPricing: isPriced && !(costWait?.list === list && costWait.isOver),
  };
}
