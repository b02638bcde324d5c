import { useSelector } from 'react-redux';
import { partState } from '@/module/listState';
import type { OutOfStateList } from '@/services/member/findCare';
import { withName } from '../select/withName';
import { numberOf, providerMapList } from '../selectors';
import { myCareTeam } from '../state';
import { useFoundList } from './useFoundList';
import { useListCosts } from './useListCosts';
import { useSearchCount } from './useSearchCount';
import { type SearchRules, useSearchRequest } from './useSearchRequest';

/** One page of the providers found. Their costs are added to the same rows as soon as they are known. */
export function useProviderList(rules: SearchRules) {
  const sought = useSearchRequest(rules);
  const { isAway, isOlder } = sought;
  const { state, answer, retry, growth, question, listAgain } = useFoundList(sought);
  const start = useSelector((root: object) => myCareTeam.read(root).startNumber);
  const end = useSelector((root: object) => myCareTeam.read(root).endNumber);

  const name = useSelector((root: object) => myCareTeam.read(root).ChangeDoctorName);

  const { providerList, totalCount, hash } = answer?.provider ?? {};
  const { hashValue, billingCode } = (answer ?? {}) as OutOfStateList;
  const named = isAway && providerList ? withName(providerList, name) : providerList;
  const costsName = isAway ? (answer ? hash || hashValue || '' : undefined) : hash || undefined;
  const search = JSON.stringify(isAway ? [question, name] : question) ?? '';
  useSearchCount(search, state === 'loading');
  const isPricing = useListCosts({
    search,
    hash: isOlder ? undefined : costsName,
    procedureCode: billingCode ?? sought.request?.procedurecode,
    listAgain,
  });

  const shown = isAway ? named?.slice(start - 1, end) : providerList;
  return {
    state: partState(state, providerList),
    retry,
    /** The state of loading more rows, for growing lists. */
    growth,
    isAway,
    providers: (shown ?? []).map(providerMapList),
    total: (isAway ? named?.length : numberOf(totalCount)) ?? providerList?.length ?? 0,
    hash: costsName,
    isPricing,
  };
}
