import { useId } from 'react';
import { useSelector } from 'react-redux';
import { BY_MAIL, isByMail } from '@/care/kinds/byMail';
import { MENTAL_HEALTH } from '@/care/kinds/codes';
import { PlaceLine } from '@/care/place/PlaceLine';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { getEpsValue, getTriageCategoryType } from '@/care/selectors';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { SuggestedProvider, SuggestedTerm } from '@/services/member/findCareChoices';
import { CommonSearches } from './CommonSearches';
import { DoctorMatch } from './DoctorMatch';
import { FooterLinks } from './FooterLinks';
import { Kinds } from './Kinds';
import { OwnDoctor } from './OwnDoctor';
import { PlanningCenter } from './PlanningCenter';
import { SearchField } from './SearchField';
import { SuggestionList } from './SuggestionList';
import { isForEmergency, kindFor, searchForTerm } from './searchFor';
import { useMemberKnown } from './useMemberKnown';
import { useOpenKind } from './useOpenKind';
import { useSearchKey } from './useSearchKey';
import { useSuggestionEvents } from './useSuggestionEvents';
import { isForTeeth, useSuggestions } from './useSuggestions';
import { VirtualCare } from './VirtualCare';

/** A search field for names, specialties and complaints, with the kinds of care and the member's own doctor below. */
export default function FindCare() {
  const { question } = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  useFindCareStart();
  useMemberKnown();
  const [typed, setTyped] = useKeptState('typed', '');
  const list = useId();
  const suggestions = useSuggestions(typed);
  const { state, terms, providers } = suggestions;
  const isNothingKnown = state === 'shown' && !terms.length && !providers.length;
  const tellsCosts = useSelector(getEpsValue);
  const kinds = useSelector(getTriageCategoryType);
  const { openKind, notice } = useOpenKind();
  const events = useSuggestionEvents();

  const type = (text: string) => {
    if (text) events.onType();
    setTyped(text);
  };
  const openTerm = (term: SuggestedTerm, isTold = false) => {
    events.onTerm(term);
    if (term.type === 'procedure-category') {
      // A group of treatments has no providers of its own, so the member first chooses one treatment from it.
      return navigate('CostEstimateSubCategory', { category: term.term });
    }
    const { opdTaxonomyGroupingCodes: specialtyIds, code: conditionCode = '' } = term;
    if (term.type === 'condition' && specialtyIds?.length)
      return navigate('traigeSmartSearch', {
        categoryTerm: term.term,
        conditionCode,
        specialtyIds,
        isEmergency: isForEmergency(term),
        mayBeInCrisis: term.parent === MENTAL_HEALTH,
        isForDentists: isForTeeth(term),
      });
    const code = term.opdTaxGrpCode ?? term.code;
    if (isByMail(term.id)) return navigate(BY_MAIL[term.id]);
    const kind = tellsCosts && !isTold && term.type === 'specialty' ? kindFor(code, kinds) : undefined;
    return kind ? openKind(kind) : navigate('providerSearch', { wanted: { ...searchForTerm(term), isTold } });
  };
  const openProvider = (provider: SuggestedProvider) => {
    events.onProvider(provider);
    navigate('providerDetails', { data: { providerKey: provider.id, displayName: provider.name } });
  };
  const search = useSearchKey(suggestions, {
    onTerm: openTerm,
    onProvider: openProvider,
    onName: (name, isTold) =>
      navigate('providerSearch', { wanted: { title: name, providerName: name, isTold } }),
  });
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        <EmergencyCard />
        <AppText variant="title">{question}</AppText>
        <SearchField list={list} value={typed} onChangeText={type} onSearch={search} />
        <PlaceLine />
        {suggestions.isAsked ? (
          <>
            <SuggestionList
              id={list}
              suggestions={suggestions}
              onTerm={term => openTerm(term)}
              onProvider={openProvider}
            />
            {isNothingKnown ? <OwnDoctor /> : null}
          </>
        ) : (
          <>
            <CommonSearches onTerm={term => openTerm(term)} />
            <Kinds onKind={openKind} />
            <OwnDoctor />
            <DoctorMatch />
            <VirtualCare />
            <FooterLinks />
            <PlanningCenter />
          </>
        )}
        {notice}
      </Screen>
    </>
  );
}
