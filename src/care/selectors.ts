import { createSelector } from 'reselect';
import { namesApart } from '@/format/namesApart';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { networks } from '@/member/plan/networks';
import { coversOnly } from '@/member/plan/planRules';
import type { ProviderEntry } from '@/services/member/providerRecords';
import type { FavoriteProviderFlag } from './calls/searchState';
import { isSameProvider } from './select/compare';
import { placesOf, providerMapList } from './select/providerList';
import { myCareTeam } from './state';

export * from './select/choices';
export { addToCompareProvider, isCompareFull, isSameProvider } from './select/compare';
export { getContractHome, getPermanentAddress, type SearchAddress } from './select/memberAddresses';
export { nameOf } from './select/nameOf';
export { patientStatusColors } from './select/patientStatus';
export { numberOf, type ProviderFacts, type ProviderRecord, providerMapList } from './select/providerList';

const care = myCareTeam.read;

/** The type of the member's plan in requests. PPO if the plan is unknown. */
export const getHmoOrPpo = (root: object): 'HMO' | 'PPO' =>
  getMemberContractPlanName(root).isHMO ? 'HMO' : 'PPO';

export const getFindCareInit = (root: object) => care(root).findCareInitSuccess?.data;
export const getFindCareFlags = (root: object) => getFindCareInit(root)?.flags;
/** True if searches go to the service that includes costs. */
export const getEpsValue = (root: object) => Boolean(getFindCareInit(root)?.useEps);
export const getIsPpnEligible = (root: object) => Boolean(getFindCareFlags(root)?.isPpnEligible);

/** The person whom a search or an estimate is for. This is the signed-in member after the filters are cleared. */
export const getSearchedMember = (root: object) =>
  care(root).memberNameValue ?? getFindCareInit(root)?.demographicInfo;

/** The person with this number on the contract. Without a number, the signed-in member. */
export const getPatient = (root: object, personNum?: string) =>
  getRelationships(root).find(({ personNo }) => personNum && personNo === personNum) ??
  getFindCareInit(root)?.demographicInfo;

/** The relative whom a search or an estimate is for. Undefined if the member needs the care. */
export function getSearchedRelative(root: object) {
  const person = getSearchedMember(root);
  const self = getFindCareInit(root)?.demographicInfo;
  return person && person.personNo !== self?.personNo ? person : undefined;
}

const NOBODY: never[] = [];
/** The people on the plan. Those with the same name are distinguished by other details. */
export const getRelationships = createSelector(
  [(root: object) => getFindCareInit(root)?.relationships ?? NOBODY],
  people => {
    const names = namesApart(people);
    const isSingle = (label?: string) => people.filter(other => other.label === label).length === 1;
    return people.map((person, place) =>
      isSingle(person.label) ? person : { ...person, label: names[place] },
    );
  },
);
export const isSingleSubscriber = (root: object) => getRelationships(root).length === 1;

/** The networks that the member's plan pays for, separated by commas. Undefined until the answer arrives. */
export function getNetworkCodes(root: object): string | undefined {
  const answer = (care(root).networkCodesSuccess ?? networks.read(root).networkCodesSuccess)?.data;
  if (!answer) return undefined;
  const held = answer.networks?.memberNetworkList ?? [];
  const isDental = coversOnly(getCurrentSelectedContract(root), 'Dental');
  const covered = isDental ? held.filter(({ dental }) => dental).slice(0, 1) : held;
  return covered.map(({ networkCode }) => networkCode).join(',');
}

/** True if neither the device nor the account provides a place for the search, and the member hasn't named one. */
export const isPlaceMissing = (root: object) => care(root).isPlaceMissing;

/** Whether the place of the search is outside the plan's state. Ignores stored answers about other places. */
export function isOutOfState(root: object) {
  const { ChangeSelectedLocation: place, locationStateIndexRequest: asked, ...held } = care(root);
  if (held.locationStateIndexFetching || held.locationStateIndexError) return false;
  if (asked?.address !== place?.address) return false;
  return Boolean(held.locationStateIndexSuccess?.data?.isOutOfState);
}

/** Preferred providers are few, so they are found within the largest distance, the nearest first. */
export const isPreferredOnly = (root: object) => care(root).ppnStatus && !isOutOfState(root);

/** The providers found, with their locations for a map. */
export const getProviderListData = createSelector(
  [
    (root: object) => isOutOfState(root) && care(root).oosFindCareSuccess?.provider?.providerList,
    (root: object) => care(root).findCareSuccess?.provider?.providerList,
  ],
  (beyond, found) => {
    const entries = beyond && beyond.length > 0 ? beyond : found;
    if (!entries?.length) return undefined;
    const providerList = entries.map(providerMapList);
    return { providerList, locations: placesOf(providerList) };
  },
);

/** The keys of the listed providers, for requesting their ratings. */
export const getProviderFivePartKeys = createSelector([getProviderListData], found =>
  (found?.providerList ?? []).flatMap(({ providerFivePartKeys }) => providerFivePartKeys ?? []),
);

export const getOutOfStateProviders = (root: object) => care(root).oosFindCareSuccess?.provider?.providerList;

/** Whether a provider is on the care team. The member's latest change takes precedence over the list. */
export function isFavorite(provider: ProviderEntry, changed: readonly FavoriteProviderFlag[]): boolean {
  const last = changed.findLast(
    ({ providerKey, providerAddressKey }) =>
      providerKey !== null &&
      isSameProvider(provider, { providerKey, providerAddressKey: providerAddressKey ?? undefined }),
  );
  return last?.isFavoriteProvider ?? Boolean(provider.isFavoriteProvider);
}

/** The member's changes to the care team, including this new one. */
export const withFavorite = (
  changed: readonly FavoriteProviderFlag[],
  { providerKey, providerAddressKey, lastNameOrBusinessName }: ProviderEntry,
  isFavoriteProvider: boolean,
): readonly FavoriteProviderFlag[] => [
  ...changed.filter(flag => flag.providerKey !== (providerKey ?? null)),
  {
    isFavoriteProvider,
    providerKey: providerKey ?? null,
    providerAddressKey: providerAddressKey ?? null,
    lastNameOrBusinessName: lastNameOrBusinessName ?? null,
  },
];
