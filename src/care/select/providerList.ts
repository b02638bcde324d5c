import type { ProviderEntry } from '@/services/member/providerRecords';
import { joiningDay } from '../provider/marks';

interface Location {
  latitude: number | null;
  longitude: number | null;
}

/** What a provider is, apart from the search that found them. */
export type ProviderFacts = Omit<ProviderEntry, 'distance' | 'estimatedCostShare'>;

/** A provider as every list, map and card shows it. */
export interface ProviderRecord extends ProviderFacts {
  location: Location;
  /** In miles. */
  distance: number | null;
  /** What the member would pay today. Not there while it is being worked out, null when nobody knows. */
  estimatedCostShare?: number | null;
  /** What they would pay once the provider has joined the network. */
  laterCostShare?: number | null;
}

/** Back ends also write numbers as text, and leave out what they don't know. 0 is a number. */
export function numberOf(value: unknown): number | null {
  const isWritten = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');
  return isWritten && Number.isFinite(Number(value)) ? Number(value) : null;
}

/** The plan names the price within its network. Who joins that later has none for today. */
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

/** The places of these providers, each once. */
export function placesOf(providers: readonly ProviderRecord[]): Location[] {
  const places = new Map(
    providers.map(({ location }) => [`${location.latitude},${location.longitude}`, location]),
  );
  return [...places.values()];
}
