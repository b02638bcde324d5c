import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { PlaceLine } from '@/care/place/PlaceLine';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { getCommonSearches, getTriageCategoryType } from '@/care/selectors';
import { choiceCalls } from '@/care/slice/choiceCalls';
import { myCareTeam } from '@/care/state';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { AppInput } from '@/components/form/AppInput';
import { Chip } from '@/components/lists/filter/Chip';
import { Chips } from '@/components/lists/filter/Chips';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { SectionHeading } from '@/components/text/SectionHeading';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { QuickLink } from '@/services/member/findCareChoices';
import { KIND_ICONS } from './kindIcons';
import { SuggestionList } from './SuggestionList';
import { searchForKind, searchForTerm } from './searchFor';
import { useSuggestions } from './useSuggestions';

/** One field for a name, a specialty or what hurts; under it, the kinds of care. */
export default function FindCare() {
  const texts = useTexts('providerSearch');
  const language = useLanguage();
  const { navigate } = useModule<CareScreens>();
  useFindCareStart();
  const [typed, setTyped] = useKeptState('typed', '');
  const [isFocused, setFocused] = useState(false);
  const suggestions = useSuggestions(typed);
  const wanted = language.toUpperCase();
  const links = useAnswer(myCareTeam, choiceCalls.getQuickLinkCode, { language: wanted });
  useAnswer(myCareTeam, choiceCalls.getCommonSearchesRequest, { language: wanted, type: 'All' });
  const common = useSelector(getCommonSearches);
  const kinds = useSelector(getTriageCategoryType);

  const nameOf = ({ triageCategoryType = '' }: QuickLink) => Reflect.get(texts, triageCategoryType) as string;
  const openKind = (kind: QuickLink) => {
    const title = nameOf(kind);
    const categories = kind.triageCategories ?? [];
    if (categories.length) navigate('quickLinkDetails', { title, categories });
    else navigate('providerSearch', { wanted: searchForKind(kind, title) });
  };
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        <AppText variant="title">{texts.question}</AppText>
        <AppInput
          label={texts.ssBarPretxtAll}
          value={typed}
          onChangeText={setTyped}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          autoCorrect={false}
          returnKeyType="search"
        />
        <PlaceLine />
        {suggestions.isAsked ? (
          <SuggestionList
            suggestions={suggestions}
            onTerm={term => navigate('providerSearch', { wanted: searchForTerm(term) })}
            onProvider={({ id = '', name }) => navigate('providerDetails', { providerKey: id, name })}
          />
        ) : (
          <>
            {common.length ? (
              <>
                <AppText variant="smallBold">{texts.commonSearches}</AppText>
                <Chips onClose={() => {}}>
                  {common.slice(0, isFocused ? common.length : 6).map(term => (
                    <Chip
                      key={term.term}
                      title={term.term}
                      onPress={() => navigate('providerSearch', { wanted: searchForTerm(term) })}
                    />
                  ))}
                </Chips>
              </>
            ) : null}
            <SectionHeading title={texts.kindsOfCare} />
            <PageState state={links.state} onRetry={links.retry}>
              <RowCard>
                {kinds.filter(nameOf).map(kind => (
                  <LinkRow
                    key={kind.triageCategoryType}
                    icon={KIND_ICONS[kind.triageCategoryType ?? ''] ?? Search}
                    title={nameOf(kind)}
                    onPress={() => openKind(kind)}
                  />
                ))}
              </RowCard>
            </PageState>
          </>
        )}
      </Screen>
    </>
  );
}
