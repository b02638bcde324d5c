import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapView } from '@/components/map/MapView';
import type { ProviderRecord } from '../selectors';
import { ProviderCard } from './ProviderCard';

interface ResultsMapProps {
  providers: readonly ProviderRecord[];
  /** The list's number of the first of them. */
  from: number;
  isPricing: boolean;
  onOpen: (provider: ProviderRecord, cost: string) => void;
}

const idOf = ({ providerKey, providerAddressKey }: ProviderRecord) => `${providerKey} ${providerAddressKey}`;

/** The same providers as in the list, under the same numbers. The chosen one's card is the list's own. */
export function ResultsMap({ providers, from, isPricing, onOpen }: ResultsMapProps) {
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const markers = providers.map((provider, place) => ({
    id: idOf(provider),
    label: `${from + place}`,
    value: provider.estimatedCostShare ? `$${Math.round(provider.estimatedCostShare)}` : undefined,
    name: provider.displayName ?? '',
    ...provider.location,
  }));
  return (
    <>
      <View style={styles.map}>
        <MapView markers={markers} chosen={chosen[0]} onChoose={setChosen} />
      </View>
      {providers
        .filter(provider => chosen.includes(idOf(provider)))
        .map(provider => (
          <ProviderCard
            key={idOf(provider)}
            provider={provider}
            isPricing={isPricing}
            onPress={cost => onOpen(provider, cost)}
          />
        ))}
    </>
  );
}

const styles = StyleSheet.create({ map: { height: 380 } });
