import { milesBetween, type Position } from '../../town/geometry';
import { locate } from '../../town/plan';
import type { CareProvider, Office } from '../provider';

/** The last places looked up: a search asks for the same one page by page. */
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

/** Offices that are not on the map are no distance away. */
export function milesTo({ place: { latitude, longitude } }: Office, from?: Position): number | undefined {
  if (!from || latitude === undefined || longitude === undefined) return undefined;
  return tenths(milesBetween({ latitude, longitude }, from));
}

/** How far it is to the part of the town that an office lies in, as its address tells where the map doesn't. */
export function milesAround({ miles, office, from }: Near): number {
  const around = placeNamed(office.place.zipCode);
  return miles ?? (from && around ? milesBetween(around, from) : 0);
}

export interface Near {
  provider: CareProvider;
  office: Office;
  miles?: number;
  /** Where the search began. */
  from?: Position;
  /** How much the name is like the one looked for. */
  likeness?: number;
  /** Sees no patients of the age of whom the search is for. */
  isForOthers?: boolean;
}

/** The provider at the nearest of their offices. */
export const nearestOffice = (provider: CareProvider, from?: Position): Near =>
  provider.offices
    .map((office): Near => ({ provider, office, miles: milesTo(office, from), from }))
    .reduce((best, next) => ((next.miles ?? Infinity) < (best.miles ?? Infinity) ? next : best));
