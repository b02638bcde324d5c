import Building2 from 'lucide-react-native/icons/building-2';
import Search from 'lucide-react-native/icons/search';
import UserRound from 'lucide-react-native/icons/user-round';
import { View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { PageState } from '@/components/page/PageState';
import { SectionHeading } from '@/components/text/SectionHeading';
import { useTexts } from '@/member/texts';
import type { SuggestedProvider, SuggestedTerm } from '@/services/member/findCareChoices';
import type { useSuggestions } from './useSuggestions';

interface SuggestionListProps {
  suggestions: ReturnType<typeof useSuggestions>;
  onTerm: (term: SuggestedTerm) => void;
  onProvider: (provider: SuggestedProvider) => void;
}

/** What the member may mean, by kind. */
export function SuggestionList({ suggestions, onTerm, onProvider }: SuggestionListProps) {
  const texts = useTexts('providerSearch');
  const { terms, providers, state, retry } = suggestions;
  const termsOf = (...types: SuggestedTerm['type'][]) => terms.filter(({ type }) => types.includes(type));
  const milesTo = ({ distance }: SuggestedProvider) =>
    distance ? texts.miles.replace('[miles]', Number(distance).toFixed(1)) : '';

  const groups = [
    { title: texts.ssCareCategorySpecialities, terms: termsOf('specialty', 'type') },
    { title: texts.ssCareCategoryConditions, terms: termsOf('condition') },
    { title: texts.ssCareCategoryCost, terms: termsOf('procedure', 'procedure-category') },
  ];
  const people = [
    { title: texts.ssCareCategoryProvider, icon: UserRound, category: 'physicians' },
    { title: texts.ssCareCategoryFacility, icon: Building2, category: 'facilities' },
  ];
  const isEmpty = state === 'shown' && !terms.length && !providers.length;
  return (
    <PageState state={isEmpty ? 'empty' : state} message={texts.nothingSuggested} onRetry={retry}>
      {groups.map(({ title, terms: found }) =>
        found.length ? (
          <View key={title}>
            <SectionHeading title={title} />
            <RowCard>
              {found.map(term => (
                <LinkRow
                  key={`${term.type} ${term.id ?? term.term}`}
                  icon={Search}
                  title={term.term}
                  onPress={() => onTerm(term)}
                />
              ))}
            </RowCard>
          </View>
        ) : null,
      )}
      {people.map(({ title, icon, category }) => {
        const found = providers.filter(provider => provider.category === category);
        return found.length ? (
          <View key={title}>
            <SectionHeading title={title} />
            <RowCard>
              {found.map(provider => (
                <LinkRow
                  key={provider.id ?? provider.name}
                  icon={icon}
                  title={provider.name}
                  note={[provider.specialty, milesTo(provider)].filter(Boolean).join(' · ')}
                  onPress={() => onProvider(provider)}
                />
              ))}
            </RowCard>
          </View>
        ) : null;
      })}
    </PageState>
  );
}
