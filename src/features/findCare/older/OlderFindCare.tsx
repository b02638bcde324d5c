import Heart from 'lucide-react-native/icons/heart';
import { useId } from 'react';
import { useSelector, useStore } from 'react-redux';
import { PHARMACIES, URGENT_CARE } from '@/care/kinds/codes';
import { type KindTile, TileList, TileShape } from '@/care/kinds/TileList';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { PageState } from '@/components/page/PageState';
import { member } from '@/member/plan/olderMember';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { OlderCareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { SuggestedTerm } from '@/services/member/findCareChoices';
import { SuggestionList } from '../start/SuggestionList';
import { useSearchKey } from '../start/useSearchKey';
import { Banner } from './Banner';
import { BY_MAIL, wishesIn } from './lists';
import { SearchStart } from './SearchStart';
import { provider } from './search/state';
import { getCategory, searchRecordOf } from './searchRecord';
import { useOlderSearch } from './useOlderSearch';
import { useOlderStart } from './useOlderStart';
import { useOlderSuggestions } from './useOlderSuggestions';
import { useOpenProvider } from './useOpenProvider';

const { actions, calls } = provider;

/** The older platform identifies kinds of care by numbers. These are the names of their icons. */
const SIGNS: Readonly<Record<string, string | undefined>> = {
  '01': 'primaryCare',
  '02': 'specialists',
  '03': 'facilities',
  '04': 'labTesting',
  '05': 'x-RayImaging',
  '07': 'pharmacy',
  '08': 'dental',
  '11': 'urgentCareCenters',
  '12': 'behavioralHealth',
};

interface CareType extends KindTile {
  label: string;
  categoryCode: string;
}

/** A search field for names, specialties and complaints, above the older platform's kinds of care. */
export default function OlderFindCare() {
  const { dispatch, getState } = useStore<object>();
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<OlderCareScreens>();
  useOlderStart();
  const [typed, setTyped] = useKeptState('typed', '');
  const list = useId();
  const suggestions = useOlderSuggestions(typed);
  const { visibilityRules } = useSelector(member.read);
  const { configData } = useSelector(provider.read);
  const types = useAnswer(provider, calls.sendCareTypeRequest, { visibilityRules });
  const { search, searchUrgentCare } = useOlderSearch();
  const openProvider = useOpenProvider();

  const openTerm = (term: SuggestedTerm, isTold = false) => {
    if (term.parent === PHARMACIES && term.id === BY_MAIL) {
      dispatch(actions.changeSubCategoryCode(BY_MAIL));
      return navigate('ProviderTypeInfo');
    }
    dispatch(actions.changeProviderName(term.term));
    dispatch(actions.changeProviderKey(term.id ?? null));
    const checksKind = term.parent === PHARMACIES && configData?.smartSearch?.displayPharmacyTypeErrorBanner;
    return search(term.term, wishesIn(term), { pharmacyType: checksKind ? term.id : undefined, isTold });
  };
  const searchText = useSearchKey(suggestions, {
    onTerm: openTerm,
    onProvider: openProvider,
    onName: (name, isTold) => search(name, { providerName: name }, { isTold }),
  });
  const openType = ({ label, categoryCode }: CareType) => {
    sendEvent('provider search scenario', 'selected care type', `user selected a care type: ${label}`);
    dispatch(actions.changeProviderName(''));
    dispatch(actions.changeCareType(label));
    dispatch(actions.changeSubCategoryCode(''));
    dispatch(actions.changeSpecialityType(''));
    // Urgent care opens its results directly, without any further choice.
    if (categoryCode === URGENT_CARE) searchUrgentCare(label);
    else navigate('specialities', { title: label, categoryCode: getCategory(getState(), categoryCode) });
  };
  const openSaved = () =>
    navigate('DoctorList', {
      title: texts.savedDoctors,
      kind: 'SAVEDPROVIDERLIST',
      search: searchRecordOf(getState()),
    });
  const careTypes = (types.answer ?? []).map(
    ({ categoryCode = '', categoryName = '' }): CareType => ({
      categoryCode,
      label: categoryName,
      temp: true,
      triageCategoryType: SIGNS[categoryCode],
    }),
  );
  return (
    <SearchStart list={list} typed={typed} onType={setTyped} onSearch={searchText}>
      {suggestions.isAsked ? (
        <SuggestionList
          id={list}
          suggestions={suggestions}
          onTerm={term => openTerm(term)}
          onProvider={openProvider}
        />
      ) : (
        <>
          <RowCard>
            <LinkRow icon={Heart} title={texts.savedDoctors} onPress={openSaved} />
          </RowCard>
          <SectionHeading title={texts.kindsOfCare} />
          <PageState
            state={partState(types.state, careTypes[0])}
            onRetry={types.retry}
            shape={<TileShape tiles={9} />}
          >
            <TileList listData={careTypes} handleLink={openType} />
          </PageState>
          <Banner message={texts.needReferral} url={texts.networkPage} bannerColor="deepBlue" />
        </>
      )}
    </SearchStart>
  );
}
