import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getPermissions, mayEdit } from '@/care/careTeam';
import { useChoosePhysician } from '@/care/physician/useChoosePhysician';
import { PlaceLine } from '@/care/place/PlaceLine';
import { FoundProvider } from '@/care/provider/FoundProvider';
import { AdvanceSearchPage } from '@/care/search/filters/AdvanceSearchPage';
import { useFilterChips } from '@/care/search/filters/useFilterChips';
import { PAGE_SIZE } from '@/care/search/searchRequest';
import { useProviderList } from '@/care/search/useProviderList';
import { useReviews } from '@/care/search/useReviews';
import { useSearch } from '@/care/search/useSearch';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { Chips } from '@/components/lists/filter/Chips';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { Pager } from '@/components/lists/Pager';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';

const { actions } = myCareTeam;
const PRIMARY_CARE = '01';

interface AddPcpProps {
  /** Whose physician is chosen: a number in the contract. */
  personNum?: string;
}

/** The doctors among whom the member chooses the one to see first. */
export default function AddPcp({ personNum }: AddPcpProps) {
  const texts = useTexts('careTeam');
  const list = useTexts('providerSearch');
  const dispatch = useDispatch();
  const { navigate } = useModule<CareScreens>();
  const mayChoose = useSelector((root: object) => mayEdit(root, 'managePcp') || mayEdit(root, 'pcp'));
  const isRefused = useSelector((root: object) => getPermissions(root) !== null) && !mayChoose;
  const { hasBegun, restart } = useSearch({ title: list.pCP, categoryCode: PRIMARY_CARE });
  const [isFiltering, setFiltering] = useState(false);
  const chips = useFilterChips();
  const found = useProviderList({ rests: isFiltering || !hasBegun });
  const reviewOf = useReviews(found.providers);
  const from = useSelector((root: object) => myCareTeam.read(root).startNumber);
  const { choose, isRunning, windows } = useChoosePhysician(personNum);

  const isEmpty = found.state === 'shown' && !found.providers.length;
  const setPage = (page: number) => {
    dispatch(actions.changeStartNumber((page - 1) * PAGE_SIZE + 1));
    dispatch(actions.changeEndNumber(page * PAGE_SIZE));
  };
  return (
    <>
      <AppHeader title="careTeam" />
      <Screen>
        <AppText variant="title">{texts.searchPcp}</AppText>
        <AppText variant="lead">{texts.searchPcpText}</AppText>
        <PlaceLine isNeeded />
        <Chips
          items={chips}
          onClose={({ takeOff }) => {
            takeOff();
            setPage(1);
          }}
        >
          <FilterButton title={list.filterSort} onPress={() => setFiltering(true)} />
        </Chips>
        <PageState
          state={isRefused ? 'refused' : isEmpty ? 'empty' : found.state}
          title={list.noneFound}
          message={list.noneFoundText}
          onRetry={found.retry}
          action={chips.length ? { title: list.showAll, onPress: restart } : undefined}
        >
          {found.providers.map((provider, place) => (
            <FoundProvider
              key={`${provider.providerKey} ${provider.providerAddressKey}`}
              provider={provider}
              number={from + place}
              isPricing={found.isPricing}
              costNote={list.forVisit}
              review={reviewOf(provider)}
              onPress={() => navigate('providerDetails', { data: provider })}
            >
              {provider.isCurrentPCP ? null : (
                <AppButton
                  kind="outlined"
                  title={texts.choosePcp}
                  label={`${texts.choosePcp}, ${provider.displayName}`}
                  busy={isRunning(provider)}
                  onPress={() => choose(provider)}
                />
              )}
            </FoundProvider>
          ))}
          <Pager
            page={Math.ceil(from / PAGE_SIZE)}
            pageCount={Math.ceil(found.total / PAGE_SIZE)}
            onPage={setPage}
          />
          <AppText variant="note">{list.ostrelaDisclaimer}</AppText>
        </PageState>
      </Screen>
      {isFiltering ? (
        <AdvanceSearchPage
          onClose={() => {
            setFiltering(false);
            setPage(1);
          }}
        />
      ) : null}
      {windows}
    </>
  );
}
