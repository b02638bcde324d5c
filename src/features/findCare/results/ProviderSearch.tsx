import { useState } from 'react';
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
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import { PlaceLine } from '../place/PlaceLine';
import type { layouts } from '../screens';
import type { ProviderRecord } from '../selectors';
import type { Wanted } from '../start/searchFor';
import { ProviderCard } from './ProviderCard';
import { ResultsMap } from './ResultsMap';
import { PAGE_SIZE, sortOf } from './searchRequest';
import { useProviderList } from './useProviderList';
import { useSearchFilters } from './useSearchFilters';

/** Who was found: near, in the network, and what a visit costs there. */
export default function ProviderSearch({ wanted }: { wanted?: Wanted }) {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<typeof layouts.redesign>();
  const [choices, setChoices] = useKeptState('choices', noChoices);
  const [page, setPage] = useKeptState('page', 1);
  const [face, setFace] = useKeptState<'list' | 'map'>('face', 'list');
  const [isFiltering, setFiltering] = useState(false);
  const { sections, sorts } = useSearchFilters();
  const chips = useFilterChips(choices, sections);
  const { title, ...search } = wanted ?? { title: texts.question };
  const { state, retry, providers, total, isPricing } = useProviderList({ title, ...search }, choices, page);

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
  return (
    <>
      <AppHeader title="findCare" />
      <Screen wide>
        <AppText variant="title">{title}</AppText>
        <PlaceLine />
        <Chips items={chips} onClose={({ rest }) => apply(rest)}>
          <FilterButton title={texts.filterSort} onPress={() => setFiltering(true)} />
        </Chips>
        <ToggleButton
          items={[
            { key: 'list', title: texts.list },
            { key: 'map', title: texts.map },
          ]}
          selected={face}
          onSelect={setFace}
        />
        <PageState
          state={state === 'shown' && !providers.length ? 'empty' : state}
          title={texts.noneFound}
          message={texts.noneFoundText}
          onRetry={retry}
          action={chips.length ? { title: texts.showAll, onPress: () => apply(noChoices) } : undefined}
        >
          <AppText variant="note" role="status">
            {count}
          </AppText>
          {face === 'map' ? (
            <ResultsMap
              providers={providers}
              from={(page - 1) * PAGE_SIZE + 1}
              isPricing={isPricing}
              onOpen={open}
            />
          ) : (
            providers.map(provider => (
              <ProviderCard
                key={`${provider.providerKey} ${provider.providerAddressKey}`}
                provider={provider}
                isPricing={isPricing}
                onPress={cost => open(provider, cost)}
              />
            ))
          )}
          <Pager page={page} pageCount={Math.ceil(total / PAGE_SIZE)} onPage={setPage} />
          <AppText variant="note">{texts.ostrelaDisclaimer}</AppText>
        </PageState>
      </Screen>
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
