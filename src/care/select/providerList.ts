import type { ProviderEntry } from '@/services/member/providerRecords';
import { joiningDay } from '../provider/marks';

interface Location {
  latitude: number | null;
  longitude: number | null;
}

/** What describes a provider independently of the search that found them. */
export type ProviderFacts = Omit<ProviderEntry, 'distance' | 'estimatedCostShare'>;

/** A provider in the form that all lists, maps and cards use. */
export interface ProviderRecord extends ProviderFacts {
  location: Location;
  /** In miles. */
  distance: number | null;
  /** What the member would pay today. Undefined while it is being calculated, null if unknown. */
  estimatedCostShare?: number | null;
  /** What the member would pay after the provider has joined the network. */
  laterCostShare?: number | null;
}

/** Reads a number that may be missing or sent as text. 0 is a valid number. */
export function numberOf(value: unknown): number | null {
  const isWritten = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');
  return isWritten && Number.isFinite(Number(value)) ? Number(value) : null;
}

/** The price applies within the network. If the provider joins it later, there is no price for today. */
const pricesOf = ({ estimatedCostShare, ...entry }: ProviderEntry) => {
  if (estimatedCostShare === undefined) return {};
  const cost = numberOf(estimatedCostShare);
  return joiningDay(entry)
    ? { estimatedCostShare: null, laterCostShare: cost }
    : { estimatedCostShare: cost };
};

export const providerMapList = ({ estimatedCostShare, ...entry }: ProviderEntry): ProviderRecord => ({
  ...entry,
  distance: numberOf(entry.distance),
  location: { latitude: numberOf(entry.latitude), longitude: numberOf(entry.longitude) },
  ...pricesOf({ estimatedCostShare, ...entry }),
});

/** The locations of these providers, without duplicates. */
export function placesOf(providers: readonly ProviderRecord[]): Location[] {
  const places = new Map(
    providers.map(({ location }) => [`${location.latitude},${location.longitude}`, location]),
  );
  return [...places.values()];
}
