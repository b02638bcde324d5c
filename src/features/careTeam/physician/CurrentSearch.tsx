import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NotificationsAndDisclaimers } from '@/care/costs/NotificationsAndDisclaimers';
import { PlaceLine } from '@/care/place/PlaceLine';
import { PlaceMissing } from '@/care/place/PlaceMissing';
import { AdvanceSearchPage } from '@/care/search/filters/AdvanceSearchPage';
import { useFilterChips } from '@/care/search/filters/useFilterChips';
import { useListFilters } from '@/care/search/filters/useListFilters';
import { NetworksMissing } from '@/care/search/NetworksMissing';
import { USUAL_MILES } from '@/care/search/searchRequest';
import { isPlaceMissing } from '@/care/selectors';
import { DropDownButton } from '@/components/form/DropDownButton';
import { Chips } from '@/components/lists/filter/Chips';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { ListPager } from '@/components/lists/ListPager';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { type Choice, PhysicianCard } from './PhysicianCard';
import { useHome } from './useHome';
import { usePhysicians } from './usePhysicians';

/** The current search: near any place, with all filters, in pages. */
export function CurrentSearch({ choice }: { choice: Choice }) {
  const texts = useTexts('providerSearch');
  const [isFiltering, setFiltering] = useState(false);
  const chips = useFilterChips();
  const distance = useListFilters({ areNeeded: false }).find(({ key }) => key === 'distance');
  const hasNoPlace = useSelector(isPlaceMissing);
  const isPlaced = useHome() !== 'awaited';
  const found = usePhysicians({ isPlaced, rests: isFiltering, personNum: choice.personNum });
  const { state, providers, from, setPage } = found;
  return (
    <>
      {isPlaced ? <PlaceLine isNeeded /> : null}
      <View style={styles.tools}>
        {distance ? (
          <DropDownButton
            face="box"
            title={distance.title}
            entries={distance.options}
            selected={distance.selected ?? String(USUAL_MILES)}
            disabled={distance.isFixed}
            onSelect={({ value }) => {
              distance.choose(value);
              setPage(1);
            }}
          />
        ) : null}
        <FilterButton title={texts.filterSort} onPress={() => setFiltering(true)} />
      </View>
      {chips.length ? (
        <Chips
          items={chips}
          onClose={({ takeOff }) => {
            takeOff();
            setPage(1);
          }}
        />
      ) : null}
      {hasNoPlace ? (
        <PlaceMissing />
      ) : (
        <PageState
          state={listState(state, providers)}
          title={texts.noneFound}
          message={texts.noneFoundText}
          onRetry={found.retry}
          action={chips.length ? { title: texts.showAll, onPress: found.clearFilters } : undefined}
        >
          <NetworksMissing />
          {providers.map((provider, place) => (
            <PhysicianCard
              key={`${provider.providerKey} ${provider.providerAddressKey}`}
              provider={provider}
              number={from + place}
              found={found}
              choice={choice}
            />
          ))}
          <ListPager page={found.page} pageCount={found.pageCount} onPage={setPage} />
          <NotificationsAndDisclaimers />
          <AppText variant="note">{texts.ostrelaDisclaimer}</AppText>
        </PageState>
      )}
      {isFiltering ? (
        <AdvanceSearchPage
          isForPcp
          onClose={() => {
            setFiltering(false);
            setPage(1);
          }}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
});
