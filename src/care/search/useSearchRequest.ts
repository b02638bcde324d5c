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

/** The member's current search as a request to the service that handles it. Undefined until the place is known. */
export function useSearchRequest({ hasBegun = true, rests }: SearchRules) {
  const isEqual = (one: unknown, other: unknown) => rests || JSON.stringify(one) === JSON.stringify(other);
  const { isReady, networkList } = useFindCareStart();
  const language = useLanguage().toUpperCase();
  const isOlder = useSelector((root: object) => Boolean(myCareTeam.read(root).searchedFor?.isOlder));
  const isForPart = useSelector((root: object) => Boolean(myCareTeam.read(root).searchedFor?.service));
  const tellsCosts = useSelector(getEpsValue) && !isOlder;
  const address = useSelector(
    (root: object) => myCareTeam.read(root).ChangeSelectedLocation?.address,
    isEqual,
  );
  const check = useAnswer(
    myCareTeam,
    placeCalls.getLocationStateIndex,
    address ? { zipCode: '', address } : undefined,
    { takesHeld: true },
  );
  const isPlaced = hasBegun && isReady && Boolean(address) && check.state !== 'loading';
  const away = check.answer?.data?.isOutOfState ? check.answer.data : undefined;

  const request = useSelector((root: object) => {
    const sought = myCareTeam.read(root);
    const found = searchRequestOf(sought, {
      networkList,
      language,
      plan: getHmoOrPpo(root),
      orvStatus: getOrvStatus(root),
      applicationId: brand.appId,
    });
    return tellsCosts ? withCosts(found, sought, getSearchedMember(root)) : found;
  }, isEqual);
  const requestAway = useSelector(
    (root: object) => away && outOfStateRequestOf(myCareTeam.read(root), away, { language, networkList }),
    isEqual,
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
