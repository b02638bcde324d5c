import { milesBetween, type Position } from '../../town/geometry';
import { locate } from '../../town/plan';
import type { CareProvider, Office } from '../provider';

/** Caches the last places, because a search needs the same one for each page. */
const known = new Map<string, ReturnType<typeof locate>>();
const MOST_KNOWN = 200;

export function placeNamed(text?: string | null) {
  if (!text?.trim()) return undefined;
  if (!known.has(text)) {
    if (known.size >= MOST_KNOWN) known.clear();
    known.set(text, locate(text));
  }
  return known.get(text);
}

const tenths = (miles: number) => Math.round(miles * 10) / 10;

/** The distance to an office, if it is on the map. */
export function milesTo({ place: { latitude, longitude } }: Office, from?: Position): number | undefined {
  if (!from || latitude === undefined || longitude === undefined) return undefined;
  return tenths(milesBetween({ latitude, longitude }, from));
}

/** The distance to an office or, if it isn't on the map, to its part of the town. */
export function milesAround({ miles, office, from }: Near): number {
  const around = placeNamed(office.place.zipCode);
  return miles ?? (from && around ? milesBetween(around, from) : 0);
}

export interface Near {
  provider: CareProvider;
  office: Office;
  miles?: number;
  /** Where the search started. */
  from?: Position;
  /** How similar the name is to the one in the search. */
  likeness?: number;
  /** Doesn't treat patients of this age. */
  isForOthers?: boolean;
}

/** The provider with the nearest of their offices. */
export const nearestOffice = (provider: CareProvider, from?: Position): Near =>
  provider.offices
    .map((office): Near => ({ provider, office, miles: milesTo(office, from), from }))
    .reduce((best, next) => ((next.miles ?? Infinity) < (best.miles ?? Infinity) ? next : best));
