import type { FinalCostRequest, OutOfStateSearch } from '@/services/member/findCare';
import type { PlaceCheck } from '@/services/member/places';
import { pageAway } from '../calls/searchState';
import { getSearchedMember } from '../selectors';
import { myCareTeam } from '../state';
import { columnsOf } from './filters/sorts';
import { isDescending } from './searchRequest';
import { getCategoryCode, getSubCategoryCode } from './subject';

type Sought = typeof myCareTeam.initialState;

/** Costs are calculated for either people or places. */
export const entityTypeOf = ({ claimType }: Pick<Sought, 'claimType'>) =>
  claimType === 'I' ? 'Facility' : 'Individual';

/**
 * A search outside the plan's state, where partners pay. It supports only a place, a distance and one code for the kind
 * of provider, and returns the whole list.
 */
export function outOfStateRequestOf(
  sought: Sought,
  place: PlaceCheck,
  { language, networkList }: { language: string; networkList?: string | null },
): OutOfStateSearch {
  const { epsChoice, ChangeSelectedDistance: radius } = sought;
  const { away: sortBy } = columnsOf(sought.ChangeSelectedSortColumn);
  return {
    billingCode: epsChoice?.type === 'procedure' ? epsChoice.code : undefined,
    providerEntityType: epsChoice?.type === 'procedure' ? entityTypeOf(sought) : null,
    typeOfSearch: getSubCategoryCode(sought) ?? getCategoryCode(sought, networkList),
    radius,
    language,
    city: place.city,
    state: place.state,
    zipCode: place.zipCode,
    ...(sortBy && { sortBy, sortType: isDescending(sought.ChangeSelectedSortType) ? 'DESC' : 'ASC' }),
  };
}

/** Requests for the member's costs at each visible provider. */
export function finalCostRequestsFor(root: object): FinalCostRequest[] {
  const sought = myCareTeam.read(root);
  const { oosFindCareSuccess: found } = sought;
  const partyId = getSearchedMember(root)?.individualptyid;
  return pageAway(sought).map(({ providerKey, addressLine1 = '' }) => ({
    providerKey,
    partyId,
    procedureCode: found?.billingCode,
    hash: found?.hashValue,
    providerType: entityTypeOf(sought),
    addressLine1: addressLine1.replace(/\s/g, ''),
  }));
}
