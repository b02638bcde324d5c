import { useId } from 'react';
import { useSelector } from 'react-redux';
import { openPartner } from '@/care/partner/openPartner';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { getNetworkCodes } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { SuggestedProvider, SuggestedTerm } from '@/services/member/findCareChoices';
import { FooterLinks } from '../start/FooterLinks';
import { OwnDoctor } from '../start/OwnDoctor';
import { SuggestionList } from '../start/SuggestionList';
import { searchForTerm } from '../start/searchFor';
import { useMemberKnown } from '../start/useMemberKnown';
import { useSearchKey } from '../start/useSearchKey';
import { useSuggestions } from '../start/useSuggestions';
import { VirtualCare } from '../start/VirtualCare';
import { olderLinkRules } from './linkRules';
import { SearchStart } from './SearchStart';
import { useNearestOffice } from './useNearestOffice';

/** The start page of an earlier generation: a search field, the member's doctor, and links that help. */
export default function Landing() {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  useFindCareStart();
  useMemberKnown();
  const [typed, setTyped] = useKeptState('typed', '');
  const list = useId();
  const suggestions = useSuggestions(typed, { isOlder: true });
  const officeOf = useNearestOffice({
    actions: myCareTeam.actions,
    networks: useSelector(getNetworkCodes) ?? '',
    distance: useSelector((root: object) => myCareTeam.read(root).ChangeSelectedDistance) ?? 20,
    title: texts.providerSearch,
    message: texts.providerOutOfNetworkError,
  });

  const openTerm = (term: SuggestedTerm, isTold = false) =>
    navigate('providerSearch', { wanted: { ...searchForTerm(term), isTold } });
  const openProvider = async (provider: SuggestedProvider) => {
    const { id: providerKey, name: displayName } = provider;
    const providerAddressKey = await officeOf(provider);
    if (providerAddressKey === undefined) return;
    navigate('providerDetails', {
      providerKey,
      providerAddressKey,
      data: { providerKey, providerAddressKey, displayName },
    });
  };
  const search = useSearchKey(suggestions, {
    onTerm: openTerm,
    onProvider: openProvider,
    onName: (name, isTold) =>
      navigate('providerSearch', { wanted: { title: name, providerName: name, isTold } }),
  });
  return (
    <SearchStart list={list} typed={typed} onType={setTyped} onSearch={search}>
      {suggestions.isAsked ? (
        <SuggestionList
          id={list}
          isOlder
          suggestions={suggestions}
          onTerm={term => openTerm(term)}
          onProvider={openProvider}
        />
      ) : (
        <>
          <OwnDoctor />
          <VirtualCare onOpen={links => openPartner('landing', links)} />
          <FooterLinks rules={olderLinkRules} />
        </>
      )}
    </SearchStart>
  );
}
