import type { ProviderFilterTexts } from '@/texts/providerFilters';

/** The sort orders of a list, as the plan's service names them and as the service for other states does (`away`). */
export const SORTS = {
  byMatch: { column: null, away: null, type: null },
  byDistance: { column: 'DISTANCE', away: 'distance', type: 'ASC' },
  byDistanceDown: { column: 'DISTANCE', away: 'distance', type: 'DESC' },
  byPrice: { column: 'COST', away: 'price', type: 'ASC' },
  byPriceDown: { column: 'COST', away: 'price', type: 'DESC' },
  byName: { column: 'NAME', away: 'name', type: 'ASC' },
  byNameDown: { column: 'NAME', away: 'name', type: 'DESC' },
} as const satisfies Partial<Record<keyof ProviderFilterTexts, object>>;

export type SortName = keyof typeof SORTS;
export const SORT_NAMES = Object.keys(SORTS) as SortName[];

const isFor = (column: string | null, name: SortName) =>
  column !== null && [SORTS[name].column, SORTS[name].away].some(own => own === column);

/** Both services' names for the stored column, whichever of them it was chosen for. */
export const columnsOf = (column: string | null) =>
  SORTS[SORT_NAMES.find(name => isFor(column, name)) ?? 'byMatch'];

/** The current order. */
export const sortOf = (column: string | null, type: string | null): SortName =>
  SORT_NAMES.find(name => {
    const { type: own } = SORTS[name];
    return isFor(column, name) && own !== null && type?.startsWith(own);
  }) ?? 'byMatch';
