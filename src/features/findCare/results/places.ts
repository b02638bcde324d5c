import { isSameProvider, type ProviderFacts, type ProviderRecord } from '@/care/selectors';

const isOnMap = ({ location }: ProviderRecord) => location.latitude !== null && location.longitude !== null;

/** The providers at the same location. */
const housemates = (providers: readonly ProviderRecord[], { location }: ProviderRecord) =>
  providers.filter(
    other => other.location.latitude === location.latitude && other.location.longitude === location.longitude,
  );

/**
 * The providers at the next place in the list after the selected one. Without a selection, those at the first place.
 */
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
