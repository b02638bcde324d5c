import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FoundProvider } from '@/care/provider/FoundProvider';
import type { ProviderRecord } from '@/care/selectors';
import { type MapHandle, MapView } from '@/components/map/MapView';
import { formatMoney } from '@/format/money';

interface ResultsMapProps {
  providers: readonly ProviderRecord[];
  /** The list's number of the first of them. */
  from: number;
  isPricing: boolean;
  /** Stands beside the list, which marks the chosen ones itself, and takes all the room there is. */
  isBeside?: boolean;
  chosen: readonly string[];
  onChoose: (ids: readonly string[]) => void;
  onOpen: (provider: ProviderRecord, cost: string) => void;
}

export const idOf = ({ providerKey, providerAddressKey }: ProviderRecord) =>
  `${providerKey} ${providerAddressKey}`;

/** The same providers as in the list, under the same numbers. The chosen one's card is the list's own. */
export function ResultsMap(props: ResultsMapProps) {
  const { providers, from, isPricing, isBeside = false, chosen, onChoose, onOpen } = props;
  const map = useRef<MapHandle>(null);
  const [cardHeight, setCardHeight] = useState(0);
  const markers = providers.map((provider, place) => ({
    id: idOf(provider),
    label: `${from + place}`,
    value:
      typeof provider.estimatedCostShare === 'number'
        ? formatMoney(provider.estimatedCostShare, { cents: 'never' })
        : undefined,
    name: provider.displayName ?? '',
    ...provider.location,
  }));
  const shown = markers.map(({ id }) => id).join();
  useEffect(() => {
    if (shown) map.current?.fitMarkers();
  }, [shown]);

  const cards = providers.flatMap((provider, place) =>
    chosen.includes(idOf(provider))
      ? [
          <FoundProvider
            key={idOf(provider)}
            provider={provider}
            number={from + place}
            isPricing={isPricing}
            onPress={cost => onOpen(provider, cost)}
          />,
        ]
      : [],
  );
  return (
    <View style={isBeside && styles.beside}>
      <View style={isBeside ? styles.beside : styles.map}>
        <MapView
          ref={map}
          markers={markers}
          chosen={chosen[0]}
          onChoose={onChoose}
          covered={{ bottom: isBeside && cards.length ? cardHeight : 0 }}
        />
      </View>
      {isBeside && cards.length ? (
        <ScrollView
          style={styles.over}
          onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
        >
          {cards}
        </ScrollView>
      ) : (
        cards
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { height: 380 },
  beside: { flex: 1 },
  over: { position: 'absolute', left: 0, right: 0, bottom: 0, maxHeight: '50%' },
});
