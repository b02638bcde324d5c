import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlaceLine } from '@/care/place/PlaceLine';
import { FoundProvider } from '@/care/provider/FoundProvider';
import { useReviews } from '@/care/search/useReviews';
import type { ProviderRecord } from '@/care/selectors';
import { ToggleButton } from '@/components/cards/ToggleButton';
import { Chips } from '@/components/lists/filter/Chips';
import { noChoices } from '@/components/lists/filter/choices';
import { Filter } from '@/components/lists/filter/Filter';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { useFilterChips } from '@/components/lists/filter/useFilterChips';
import { Pager } from '@/components/lists/Pager';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { Wanted } from '../start/searchFor';
import { ResultNotices } from './ResultNotices';
import { idOf, ResultsMap } from './ResultsMap';
import { PAGE_SIZE, sortOf } from './searchRequest';
import { useProviderList } from './useProviderList';
import { useSearchFilters } from './useSearchFilters';

/** Who was found: near, in the network, and what a visit costs there. */
export default function ProviderSearch({ wanted }: { wanted?: Wanted }) {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const [choices, setChoices] = useKeptState('choices', noChoices);
  const [page, setPage] = useKeptState('page', 1);
  const [face, setFace] = useKeptState<'list' | 'map'>('face', 'list');
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const isWide = useIsWide();
  const [isFiltering, setFiltering] = useState(false);
  const { sections, sorts } = useSearchFilters();
  const chips = useFilterChips(choices, sections);
  const { title, ...search } = wanted ?? { title: texts.question };
  const { state, retry, providers, total, isPricing } = useProviderList({ title, ...search }, choices, page);

  const reviewOf = useReviews(providers);
  const apply = (next: typeof choices) => {
    setFiltering(false);
    setChoices(next);
    setPage(1);
  };
  const open = ({ providerKey = '', providerAddressKey, displayName }: ProviderRecord, cost: string) =>
    navigate('providerDetails', { providerKey, addressKey: providerAddressKey, name: displayName, cost });
  const count = texts.found
    .replace('[count]', total.toLocaleString('en-US'))
    .replace('[order]', texts[sortOf(choices)]);
  const from = (page - 1) * PAGE_SIZE + 1;
  const map = (
    <ResultsMap
      providers={providers}
      from={from}
      isPricing={isPricing}
      isBeside={isWide}
      chosen={chosen}
      onChoose={setChosen}
      onOpen={open}
    />
  );
  return (
    <>
      <AppHeader title="findCare" />
      <View style={styles.sides}>
        <View style={styles.side}>
          <Screen wide>
            <AppText variant="title">{title}</AppText>
            <PlaceLine />
            <Chips items={chips} onClose={({ rest }) => apply(rest)}>
              <FilterButton title={texts.filterSort} onPress={() => setFiltering(true)} />
            </Chips>
            {isWide ? null : (
              <ToggleButton
                items={[
                  { key: 'list', title: texts.list },
                  { key: 'map', title: texts.map },
                ]}
                selected={face}
                onSelect={setFace}
              />
            )}
            <PageState
              state={state === 'shown' && !providers.length ? 'empty' : state}
              title={texts.noneFound}
              message={texts.noneFoundText}
              onRetry={retry}
              action={chips.length ? { title: texts.showAll, onPress: () => apply(noChoices) } : undefined}
            >
              <ResultNotices categoryCode={search.categoryCode} total={total} />
              <AppText variant="note" role="status">
                {count}
              </AppText>
              {face === 'map' && !isWide
                ? map
                : providers.map((provider, place) => (
                    <FoundProvider
                      key={idOf(provider)}
                      provider={provider}
                      number={from + place}
                      isChosen={isWide && chosen.includes(idOf(provider))}
                      isPricing={isPricing}
                      review={reviewOf(provider)}
                      costNote={search.searchTerm?.type === 'procedure' ? undefined : texts.forVisit}
                      onPress={cost => open(provider, cost)}
                    />
                  ))}
              <Pager page={page} pageCount={Math.ceil(total / PAGE_SIZE)} onPage={setPage} />
              <AppText variant="note">{texts.ostrelaDisclaimer}</AppText>
            </PageState>
          </Screen>
        </View>
        {isWide ? <View style={styles.side}>{map}</View> : null}
      </View>
      {isFiltering ? (
        <Filter
          title={texts.filterSort}
          sections={sections}
          sortChoices={sorts}
          choices={choices}
          onApply={apply}
          onDismiss={() => setFiltering(false)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  sides: { flex: 1, flexDirection: 'row' },
  side: { flex: 1 },
});
