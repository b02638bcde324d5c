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

/** The current order, whichever of the two services it was chosen for. */
export const sortOf = (column: string | null, type: string | null): SortName =>
  SORT_NAMES.find(name => {
    const sort = SORTS[name];
    const isColumn = column !== null && [sort.column, sort.away].some(own => own === column);
    return isColumn && sort.type !== null && type?.startsWith(sort.type);
  }) ?? 'byMatch';
