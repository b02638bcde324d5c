import type { ReactNode } from 'react';
import { PlaceLine } from '@/care/place/PlaceLine';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { FEWEST_LETTERS } from '../start/useSuggestions';

interface SearchStartProps {
  typed: string;
  onType: (text: string) => void;
  onSearch: (text: string) => void;
  /** The id of the list of suggestions. */
  list: string;
  /** The suggestions for the typed text, or the rest of the page. */
  children: ReactNode;
}

/** The start page of the older generations, with a search field, the place of the search, and other content. */
export function SearchStart({ typed, onType, onSearch, list, children }: SearchStartProps) {
  const texts = useTexts('providerSearch');
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        <EmergencyCard />
        <AppText variant="title">{texts.question}</AppText>
        <SearchBarComponent
          value={typed}
          onChangeText={onType}
          onSearch={onSearch}
          shortest={FEWEST_LETTERS}
          list={list}
          placeholder={texts.ssBarPretxtAll}
        />
        <PlaceLine />
        {children}
      </Screen>
    </>
  );
}
