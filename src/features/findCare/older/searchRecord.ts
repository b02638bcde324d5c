import { myCareTeam } from '@/care/state';
import { member } from '@/member/plan/olderMember';
import type { OlderSearch } from './search/state';
import { provider } from './search/state';

const WHERE_I_AM = 'Using Current Location';

/** Dental contracts have only one kind of care, whatever the member picks. */
export function getCategory(root: object, picked = provider.read(root).categoryCode) {
  const type = member.read(root).defaultContract?.type;
  return type && type !== 'HEALTH' ? (provider.read(root).configData?.dentalCategoryCode ?? '') : picked;
}

/** The place of the search. Only the device's position has coordinates. Otherwise they are 0. */
function placeOf(root: object) {
  const { ChangeSelectedLocation: place, currentLocation } = myCareTeam.read(root);
  return place?.selectedLocation === 'currentLocation' && currentLocation
    ? { address: WHERE_I_AM, ...currentLocation }
    : { address: place?.address ?? '', latitude: 0, longitude: 0 };
}

/** All of the member's choices in the format for the older platform's searches. */
export function searchRecordOf(root: object, more: Partial<OlderSearch> = {}): OlderSearch {
  const held = provider.read(root);
  const { visibilityRules, memberSearchRequest, defaultContract } = member.read(root);
  const rules = visibilityRules ?? undefined;
  return {
    sceneKey: 'ProviderSearch',
    categoryCode: getCategory(root),
    subCategoryCode: held.subCategoryCode,
    providerName: held.providerName,
    searchRange: held.searchRange,
    networkCodeList: [...held.networkCodeList],
    prefProviderEnabled: held.prefProviderEnabled,
    ...placeOf(root),
    member: { visibilityRules: rules, memberSearchRequest },
    visibilityRules: rules,
    defaultContract: defaultContract ?? undefined,
    ...more,
  };
}
