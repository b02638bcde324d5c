import type { ProviderSearch } from '@/services/member/findCare';
import type { SearchedMember } from '@/services/member/findCareStart';
import { ageGroupOf } from '../select/ageGroup';
import type { myCareTeam } from '../state';
import { USUAL_MILES } from './searchRequest';

type Sought = typeof myCareTeam.initialState;

/** The search as a request to the service that also returns each provider's cost for this member. */
export function withCosts(
  request: ProviderSearch,
  { searchedFor, epsChoice, claimType, clearedALLVALUES, ChangeSelectedProviderType: kind }: Sought,
  member: SearchedMember | undefined,
): ProviderSearch {
  const { code = '', type = '' } = epsChoice ?? {};
  const isPriced = type === 'procedure' || Boolean(searchedFor?.comingFrom);
  const age = ageGroupOf(member);
  const surgeryCenter = searchedFor?.ambulatorySurCenterCode;
  const hasKind = Boolean(kind?.value);
  return {
    ...request,
    partyId: member?.individualptyid,
    personNo: member?.personNo,
    searchRange: request.searchRange ?? (clearedALLVALUES ? null : USUAL_MILES),
    ...(hasKind ? {} : { categoryCode: 'All', subCategoryCode: undefined }),
    ...(isPriced && {
      searchTerm: { code, type },
      procedurecode: code,
      // Included from the start, so that the list doesn't change when it is reloaded with its costs.
      ageAcceptance: age,
    }),
    // Adults also search for their children's doctors, but nobody wants a geriatrician for a child.
    ...((searchedFor?.suitsAge || age === 'children') && { ageAcceptance: age }),
    ...((type === 'procedure' || searchedFor?.service) && { claimType }),
    ...(surgeryCenter && {
      code: surgeryCenter,
      searchRange: String(USUAL_MILES),
      searchTerm: { code: surgeryCenter, type },
    }),
  };
}
