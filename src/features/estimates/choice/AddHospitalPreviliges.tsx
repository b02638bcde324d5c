/*
 * Shows the hospitals for one treatment in pages of ten and lets the member narrow the list or
 * select one. The wishes and the page number are kept state. The wishes go into useHospitals,
 * which returns the whole filtered list with its loading state, and this component cuts the
 * current page out of it. HospitalFilter hands new wishes to apply, which also goes back to page
 * 1.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SeeEstimate } from '@/care/estimate/SeeEstimate';
import { SelectProvider } from '@/care/estimate/SelectProvider';
import { CareProfile } from '@/care/provider/CareProfile';
import { CostShare } from '@/care/provider/CostShare';
import { useReachActions } from '@/care/provider/useReachActions';
import { NetworksMissing } from '@/care/search/NetworksMissing';
import type { ServiceOfEstimate } from '@/care/search/wanted';
import { getSearchedRelative } from '@/care/selectors';
import { useCareName } from '@/care/useCareName';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { ListPager } from '@/components/lists/ListPager';
import { useCall } from '@/components/outside/useCall';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { EstimatePage } from '../EstimatePage';
import { useOpening } from '../useOpening';
import { HospitalFilter, type HospitalWishes, NO_WISHES } from './HospitalFilter';
import { useHospitals } from './useHospitals';

/**
 * Paging happens in memory, as the hook returns the full list. With 23 hospitals there are
 * Math.ceil(23 / 10) = 3 pages, and page 3 takes slice(20, 30), which holds the last three.
 */
const PAGE_SIZE = 10;
/**
 * Used for the opening and for the filter events alike, so both are reported under one page name.
 */
const PAGE = 'SOS_PROVIDER_SELECTION';

interface AddHospitalPreviligesProps {
  title: string;
  service: ServiceOfEstimate;
}

/** The hospitals at which the chosen doctor for this treatment works. */
export default function AddHospitalPreviliges({ title, service }: AddHospitalPreviligesProps) {
  const texts = useTexts('setsOfServicesCompare');
  const { filterSort, noneFound, showAll, forPart } = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const nameCare = useCareName();
  const tell = useFindCareEvent();
  const reach = useReachActions();
  const dial = useCall();
  // Counts from 1, since the slice below subtracts one before it multiplies.
  const [page, setPage] = useKeptState('page', 1);
  const [wishes, setWishes] = useKeptState('wishes', NO_WISHES);
  // The filter is mounted only while this is true, so each opening starts a new form from the
  // applied wishes.
  const [isFiltering, setFiltering] = useState(false);
  const personNum = useSelector(getSearchedRelative)?.personNo;
  const { state, hospitals, retry } = useHospitals(service, wishes);
  useOpening('SOSStep4 | Select Provider', PAGE, 'LIST_VIEW');

  const call = (telephoneNumber: string) => {
    sendEvent('link_click', { link_type: 'provider button', link_text: 'Call' });
    dial(telephoneNumber);
  };
  // One button leads to both filtering and sorting, so two events are sent for a single press.
  const openFilter = () => {
    tell(PAGE, 'FILTERS');
    tell(PAGE, 'SORT');
    setFiltering(true);
  };
  // The page must go back to 1 along with the wishes. If page 3 stayed and the new wishes left
  // only four hospitals, slice(20, 30) would show none of them.
  const apply = (next: HospitalWishes) => {
    setWishes(next);
    setPage(1);
    setFiltering(false);
  };
  // Compares the contents, because equal wishes can be different objects. The text depends on the
  // order of the keys, so wishes should be built in the order of NO_WISHES. The result picks the
  // text for an empty list and whether the action that resets the wishes is offered.
  const isNarrowed = JSON.stringify(wishes) !== JSON.stringify(NO_WISHES);
  return (
    <EstimatePage header={nameCare(title)}>
      <View style={styles.tools}>
        <FilterButton title={filterSort} onPress={openFilter} />
        <SeeEstimate service={service} />
      </View>
      <NetworksMissing />
      <PageState
        state={state}
        title={isNarrowed ? noneFound : undefined}
        message={isNarrowed ? undefined : texts.noHospitals}
        action={isNarrowed ? { title: showAll, onPress: () => apply(NO_WISHES) } : undefined}
        onRetry={retry}
      >
        <AppText>{texts.hospitalsOf}</AppText>
        {hospitals.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE).map(hospital => (
          <CareProfile
            key={`${hospital.providerKey} ${hospital.providerAddressKey}`}
            provider={hospital}
            onPress={() => navigate('providerDetails', { data: hospital, personNum })}
            aside={<CostShare provider={hospital} isPricing={false} note={forPart} />}
            actions={reach({ telephoneNumber: hospital.telephoneNumber, onCall: call })}
          >
            <SelectProvider provider={hospital} service={service} kind="hospital" />
          </CareProfile>
        ))}
        <ListPager page={page} pageCount={Math.ceil(hospitals.length / PAGE_SIZE)} onPage={setPage} />
      </PageState>
      {isFiltering ? (
        <HospitalFilter wishes={wishes} onApply={apply} onDismiss={() => setFiltering(false)} />
      ) : null}
    </EstimatePage>
  );
}

const styles = StyleSheet.create({
  tools: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    columnGap: 10,
  },
});
