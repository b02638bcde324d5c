import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { brand } from '@/themes/brand';
import { placeCalls } from '../calls/placeCalls';
import { getEpsValue, getHmoOrPpo, getSearchedMember } from '../selectors';
import { myCareTeam } from '../state';
import { outOfStateRequestOf } from './outOfState';
import { searchRequestOf } from './searchRequest';
import { useFindCareStart } from './useFindCareStart';
import { withCosts } from './withCosts';

export interface SearchRules {
  /** False while the previous search is still in the store. */
  hasBegun?: boolean;
  /** True while the member is still choosing, so that no request is sent yet. */
  rests: boolean;
}

const isEqual = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** What the store holds, or held before the member began to choose. */
function useSought<Sought>(read: (root: object) => Sought, rests: boolean): Sought {
  const now = useSelector(read, isEqual);
  const [sought, setSought] = useState(now);
  if (!rests && now !== sought) setSought(now);
  return sought;
}

/** The member's current search as a request to the service that handles it. Undefined until the place is known. */
export function useSearchRequest({ hasBegun = true, rests }: SearchRules) {
  const { isReady, networkList } = useFindCareStart();
  const language = useLanguage().toUpperCase();
  const isOlder = useSelector((root: object) => Boolean(myCareTeam.read(root).searchedFor?.isOlder));
  const isForPart = useSelector((root: object) => Boolean(myCareTeam.read(root).searchedFor?.service));
  const tellsCosts = useSelector(getEpsValue) && !isOlder;
  const address = useSought(root => myCareTeam.read(root).ChangeSelectedLocation?.address, rests);
  const check = useAnswer(
    myCareTeam,
    placeCalls.getLocationStateIndex,
    address ? { zipCode: '', address } : undefined,
    { takesHeld: true },
  );
  const isPlaced = hasBegun && isReady && Boolean(address) && check.state !== 'loading';
  const away = check.answer?.data?.isOutOfState ? check.answer.data : undefined;

  const request = useSought(root => {
    const sought = myCareTeam.read(root);
    const found = searchRequestOf(sought, {
      networkList,
      language,
      plan: getHmoOrPpo(root),
      orvStatus: getOrvStatus(root),
      applicationId: brand.appId,
    });
    return tellsCosts ? withCosts(found, sought, getSearchedMember(root)) : found;
  }, rests);
  const requestAway = useSought(
    root => away && outOfStateRequestOf(myCareTeam.read(root), away, { language, networkList }),
    rests,
  );
  return {
    isAway: Boolean(away),
    isOlder,
    tellsCosts,
    request: isPlaced && !away ? request : undefined,
    // Treatments are only estimated with the plan's own providers, so other lists are of no use.
    requestAway: isPlaced && !isForPart ? requestAway : undefined,
  };
}
