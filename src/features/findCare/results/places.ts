import { isSameProvider, type ProviderFacts, type ProviderRecord } from '@/care/selectors';

const isOnMap = ({ location }: ProviderRecord) => location.latitude !== null && location.longitude !== null;

/** Who is found at the same place. */
const housemates = (providers: readonly ProviderRecord[], { location }: ProviderRecord) =>
  providers.filter(
    other => other.location.latitude === location.latitude && other.location.longitude === location.longitude,
  );

/** Everybody at the place that comes after the chosen one in the list; at the first one while none is chosen. */
export function nextPlace(
  providers: readonly ProviderRecord[],
  chosen: readonly ProviderFacts[],
): ProviderRecord[] {
  const placed = providers.filter(isOnMap);
  const isChosen = (provider: ProviderRecord) => chosen.some(other => isSameProvider(other, provider));
  const first = placed.findIndex(isChosen);
  const seen = placed.slice(0, first + 1).flatMap(provider => housemates(placed, provider));
  const next = placed.slice(first + 1).find(provider => !seen.includes(provider));
  return next ? housemates(placed, next) : [];
}
