/*
 * Builds the requests for the results from the answers in the pdm slice, the member's identity and
 * the plan's health networks. The best matches and the full list share one base request, of which
 * everybodyTo overrides a few fields.
 */
import { useSelector } from 'react-redux';
import { listState } from '@/module/listState';
import type { MatchSearch as Question } from '@/services/member/doctorMatch';
import { useAsker } from '../quiz/useMatchChoices';
import { pdm } from '../state';
import { useNetworks } from '../useNetworks';

const DEGREES_IN_RADIAN = 57.2957795;
const FIRST_ROWS = 10;
const GENDERS = { '': '', Male: 'M', Female: 'F' };

/**
 * An empty coordinate stays empty instead of becoming a number. A latitude of 45 degrees becomes
 * about 0.785.
 */
const radians = (degrees: number | '') => (degrees ? degrees / DEGREES_IN_RADIAN : '');

/** The member's wishes as requests to the back end, for the best matches and for all doctors. */
export function useMatchSearch() {
  const asker = useAsker();
  const answers = useSelector(pdm.read);
  const networks = useNetworks();
  // Stays undefined until there is a network list, so listState below can tell that from a plan
  // without health networks; networklist is an empty array in both cases.
  const forHealth = networks.answer?.data?.networks?.memberNetworkList?.filter(({ health }) => health);
  const networklist = forHealth?.map(({ networkCode }) => networkCode) ?? [];

  const { latitude, longitude, address } = answers;
  // Without an address, the coordinates are sent as text in degrees, such as 45,-90, while the
  // latitude and longitude fields carry radians.
  const search: Question = {
    ...asker,
    applicationId: 'PDM',
    start: 1,
    end: FIRST_ROWS,
    categoryCode: answers.saveCategoryCode,
    subCategoryCode: answers.saveSubCategoryCode,
    // Distance doesn't matter for video visits.
    searchRange: answers.isVCO ? undefined : answers.searchRange,
    address: address || (latitude && longitude ? `${latitude},${longitude}` : ''),
    sortColumn: 'PROGRAM',
    sortType: 'ASCENDING',
    gender: GENDERS[answers.saveGenderType],
    officeHours: answers.saveOfficeHours,
    isVCO: answers.isVCO,
    providerStarRatingRequested: true,
    officeHoursRequired: true,
    languageType: answers.saveLanguageType,
    latitude: radians(latitude),
    longitude: radians(longitude),
    networklist,
  };
  return {
    /** Depends on the plan's networks, because without a health network there are no results. */
    state: listState(networks.state, forHealth),
    retry: networks.retry,
    best: networklist.length ? search : undefined,
    // The start stays 1, so an end of 20 asks for rows 1 to 20, not just for the new ones. The
    // video wish is left out of this request, and AllMatches moves video doctors forward itself.
    everybodyTo: (end: number): Question => ({
      ...search,
      applicationId: 'MWS',
      end,
      planCode: '',
      address,
      isVCO: undefined,
    }),
  };
}

export type MatchSearch = ReturnType<typeof useMatchSearch>;
