/*
 * Draws the providers of the current page as numbered markers and lays the cards of the selected
 * ones over the map. The selection itself lives in `results`, so markers, the button for the next
 * place and the automatic first choice all go through `choose`. Effects then follow the data: a
 * different set of providers refits the map, and a missing selection is filled when `startsChosen`
 * is set. The measured height of the cards goes back to the map as covered space.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCostWords } from '@/care/provider/CostShare';
import { isWeighedByPrice } from '@/care/provider/marks';
import type { ProviderRecord } from '@/care/selectors';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { Chip } from '@/components/lists/filter/Chip';
import { type MapHandle, MapView } from '@/components/map/MapView';
import { useRegionNews } from '@/components/text/useAnnouncement';
import { useHasRoom } from '@/components/text/useHasRoom';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { nextPlace } from './places';
import { ResultCard } from './ResultCard';
import { useOwnPlace } from './useOwnPlace';
import { idOf, type Results } from './useResults';

interface ResultsMapProps {
  results: Results;
  /** Selects the first place if none is selected, such as when the map opens and after each change of page. */
  startsChosen?: boolean;
  /** Shown above the map, before the button for the next place. */
  children?: ReactNode;
}

/**
 * Height at the top of the map that is reported as covered, because the header lies over it.
 */
const HEADER = 50;
const EDGE = 10;

/**
 * The providers from the list on a map, with the same numbers. Providers at the same address share a marker. The cards
 * for the selected marker are below.
 */
export function ResultsMap({ results, startsChosen = false, children }: ResultsMapProps) {
  const texts = useTexts('providerSearch');
  const map = useRef<MapHandle>(null);
  const ownPlace = useOwnPlace();
  const costWords = useCostWords();
  const hasRoom = useHasRoom();
  // Starts at 0 and is set once the cards are laid out. The last height stays here after the cards
  // disappear, so `covered` checks `shown` before using it.
  const [cardHeight, setCardHeight] = useState(0);
  // `from` is the number of the first provider on this page. Markers and rows both add the
  // position to it: with `from` at 11, the third provider is 13 in both.
  const { providers, from, isPricing, open, chosen, choose, page, pageCount, setPage } = results;
  const ids = chosen.map(idOf);
  // Matching the selection against the current page drops selected providers who are no longer
  // listed, and keeps the order of the list.
  const shown = providers.filter(provider => ids.includes(idOf(provider)));

  // Providers without a name add nothing to the announcement, rather than leaving a gap between
  // full stops.
  useRegionNews(shown.flatMap(({ displayName }) => displayName || []).join('. '));

  const locationSelected = (selected: readonly ProviderRecord[]) => {
    // An empty selection is passed on too, which clears the cards; the map then stays where it is.
    choose(selected);
    const { latitude, longitude } = selected[0]?.location ?? {};
    if (latitude && longitude) map.current?.moveTo({ latitude, longitude });
  };
  const nextProviderLocation = () => {
    // An empty result means that no further place on this page follows the selection. The next
    // page is then opened, and the last one leads back to the first: on page 3 of 3, `setPage`
    // gets 1. With a single page, the round starts again at its first place.
    const next = nextPlace(providers, chosen);
    if (next.length) locationSelected(next);
    else if (pageCount > 1) setPage(page < pageCount ? page + 1 : 1);
    else locationSelected(nextPlace(providers, []));
  };
  // A string compares by value, so a new array with the same providers in the same order doesn't
  // refit the map and undo the member's panning.
  const list = providers.map(idOf).join();
  useEffect(() => {
    if (list) map.current?.fitMarkers();
  }, [list]);
  // As an effect event this reads the latest providers and `choose` without making them
  // dependencies of the effect below.
  const chooseFirst = useEffectEvent(() => choose(nextPlace(providers, [])));
  // A change of place also ends the selection, even if it finds the same providers.
  const lacksChoice = startsChosen && !shown.length;
  // If no provider has a location, the choice stays empty, but neither dependency changes, so the
  // effect doesn't repeat endlessly.
  useEffect(() => {
    if (list && lacksChoice) chooseFirst();
  }, [list, lacksChoice]);

  return (
    <View style={styles.whole}>
      <MapView
        ref={map}
        markers={providers.map((provider, place) => ({
          id: idOf(provider),
          label: `${from + place}`,
          value:
            typeof provider.estimatedCostShare === 'number' && isWeighedByPrice(provider)
              ? formatMoney(provider.estimatedCostShare, { cents: 'never' })
              : undefined,
          name: provider.displayName ?? '',
          ...provider.location,
        }))}
        ownPlace={ownPlace}
        chosen={ids[0]}
        onChoose={pressed => locationSelected(providers.filter(provider => pressed.includes(idOf(provider))))}
        covered={{ top: HEADER, bottom: shown.length ? cardHeight + EDGE : 0 }}
      />
      <View style={styles.header}>
        {children}
        <View style={styles.next}>
          {providers.length ? (
            <Chip title={texts.next} sign={ChevronRight} onPress={nextProviderLocation} />
          ) : null}
        </View>
      </View>
      {shown.length ? (
        <ScrollView
          style={styles.cards}
          aria-live="polite"
          keyboardShouldPersistTaps="handled"
          onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
        >
          {hasRoom ? (
            shown.map(provider => <ResultCard key={idOf(provider)} results={results} provider={provider} />)
          ) : (
            <RowCard>
              {shown.map(provider => (
                <LinkRow
                  key={idOf(provider)}
                  title={`${from + providers.indexOf(provider)}. ${provider.displayName}`}
                  note={costWords(provider, isPricing)}
                  onPress={() => open(provider)}
                />
              ))}
            </RowCard>
          )}
        </ScrollView>
      ) : null}
    </View>
  );
}

/**
 * Header and cards are positioned over the map, not beside it. EDGE is both the gap below the
 * cards and part of the covered height, so the two must change together.
 */
const styles = StyleSheet.create({
  whole: { flex: 1 },
  header: { position: 'absolute', top: 5, left: 10, right: 10, flexDirection: 'row' },
  next: { flex: 1, alignItems: 'flex-end' },
  cards: { position: 'absolute', left: 10, right: 10, bottom: EDGE, maxHeight: '45%' },
});
