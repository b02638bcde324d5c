import type { FilterChoices } from '@/components/lists/filter/choices';
import type { ProviderSearch } from '@/services/member/findCare';
import type { Wanted } from '../start/searchFor';

export const PAGE_SIZE = 10;
/** How far a member can look. */
export const MILES = ['5', '10', '20', '50', '100'];
const USUAL_MILES = '20';

/** The orders of a list, and what the back end calls them. */
export const SORTS = {
  byMatch: ['PROGRAM', 'ASCENDING'],
  byDistance: ['DISTANCE', 'ASCENDING'],
  byPrice: ['COST', 'ASCENDING'],
  byName: ['NAME', 'ASCENDING'],
} as const;

export type SortName = keyof typeof SORTS;
export const sortOf = ({ sort }: FilterChoices): SortName =>
  sort && sort in SORTS ? (sort as SortName) : 'byMatch';

interface Search {
  wanted: Wanted;
  choices: FilterChoices;
  page: number;
  address: string;
  /** What is the same for all searches of this member. */
  member: Pick<
    ProviderSearch,
    'networkList' | 'plan' | 'language' | 'orvStatus' | 'applicationId' | 'partyId'
  >;
}

/** The first choice of a section, or null when there is none. */
const chosenIn = ({ chosen }: FilterChoices, section: string) => chosen[section]?.[0] ?? null;

export function searchRequest({ wanted, choices, page, address, member }: Search): ProviderSearch {
  const [sortColumn, sortType] = SORTS[sortOf(choices)];
  const { searchTerm } = wanted;
  return {
    ...member,
    address,
    searchRange: Number(chosenIn(choices, 'distance') ?? USUAL_MILES),
    categoryCode: wanted.categoryCode ?? null,
    subCategoryCode: wanted.subCategoryCode ?? null,
    conditionSpecialtyList: wanted.conditionSpecialtyList ?? [],
    searchTerm,
    ...(searchTerm?.type === 'procedure' && { procedurecode: searchTerm.code, claimType: 'P' }),
    providerName: wanted.providerName ?? null,
    acceptingPatientsIndicator: chosenIn(choices, 'patients'),
    gender: chosenIn(choices, 'gender'),
    providerLanguage: chosenIn(choices, 'languages'),
    officeHours: chosenIn(choices, 'officeHours'),
    sortColumn,
    sortType,
    start: (page - 1) * PAGE_SIZE + 1,
    end: page * PAGE_SIZE,
  };
}
