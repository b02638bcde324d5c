import { View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { choiceCalls } from '@/care/calls/choiceCalls';
import { getSmartSearchCategoryData } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { DropDownButton } from '@/components/form/DropDownButton';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';
import { useHasShortLines } from '@/components/text/useHasShortLines';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { FEWEST_LETTERS, getSearchSection } from './useSuggestions';

interface SearchFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /** Searches for the typed text without using a suggestion. */
  onSearch: (text: string) => void;
  /** The id of the list of suggestions. */
  list: string;
}

/** A search field for names, specialties and complaints, with a choice of what to search. */
export function SearchField({ value, onChangeText, onSearch, list }: SearchFieldProps) {
  const { dispatch } = useStore();
  const texts = useTexts('providerSearch');
  const language = useLanguage();
  const hasShortLines = useHasShortLines();
  const section = useSelector(getSearchSection);
  const sections = useSelector(getSmartSearchCategoryData);
  useAnswer(myCareTeam, choiceCalls.getSmartSearchCategoriesRequest, language, { takesHeld: true });

  const hints: Readonly<Record<string, string | undefined>> = {
    All: texts.ssBarPretxtAll,
    P: texts.ssBarPretextProviderName,
    F: texts.ssBarPretxtFacilityName,
    S: texts.ssBarPretextSpecialities,
    CS: texts.ssBarPretextCondAndServ,
    CC: texts.ssBarPretextCostofCare,
  };
  const whereIn = (
    <DropDownButton
      face={hasShortLines ? 'box' : 'inset'}
      title={texts.searchIn}
      entries={sections}
      selected={section}
      placeholder={texts.everything}
      onSelect={({ value: chosen }) => dispatch(myCareTeam.actions.changeSmartSearchCategory(chosen))}
    />
  );
  return (
    <View style={{ gap: 10 }}>
      <SearchBarComponent
        value={value}
        onChangeText={onChangeText}
        onSearch={text => text && onSearch(text)}
        shortest={FEWEST_LETTERS}
        list={list}
        placeholder={hints[section] ?? ''}
        end={hasShortLines ? undefined : whereIn}
      />
      {/* Moves below the field on narrow screens, because only about five letters of the typed text would otherwise
          be visible. */}
      {hasShortLines ? whereIn : null}
    </View>
  );
}
