import SearchX from 'lucide-react-native/icons/search-x';
import type { PropsWithChildren } from 'react';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { SearchBarComponent } from '@/components/lists/filter/SearchBarComponent';
import { PageState } from '@/components/page/PageState';
import { plain } from '@/format/plain';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { isNamed, planWords } from '../planWords';
import { priceOf } from '../prices';
import type { Benefit } from '../records';

/** A single letter would match nearly every name. */
const SHORTEST = 2;

function find(categories: readonly Benefit[], words: string) {
  const isFound = ({ label }: Benefit) => plain(label).includes(plain(words));
  return categories.flatMap(category =>
    category.childBenefit
      .filter(benefit => isNamed(category.label, words) || isFound(benefit))
      .map(benefit => ({ category, benefit })),
  );
}

interface BenefitFinderProps extends PropsWithChildren {
  categories: readonly Benefit[];
  onOpen: (category: Benefit) => void;
}

/** Searches benefits by name and shows their prices. The page below stays visible until the member types something. */
export function BenefitFinder({ categories, onOpen, children }: BenefitFinderProps) {
  const texts = useTexts('benefits');
  const [typed, type] = useKeptState('typed', '');
  const wanted = typed.trim();
  const found = find(categories, planWords(wanted, texts.everydayWords, categories));
  return (
    <>
      <SearchBarComponent
        placeholder={texts.searchPlaceholder}
        value={typed}
        onChangeText={type}
        onSearch={type}
      />
      {wanted.length < SHORTEST ? (
        children
      ) : (
        <PageState
          state={found.length ? 'shown' : 'empty'}
          picture={SearchX}
          title={texts.noResults}
          message={texts.noResultsMessage}
        >
          <RowCard>
            {found.map(({ category, benefit }) => (
              <LinkRow
                key={`${category.key} ${benefit.key}`}
                title={benefit.label}
                note={[category.label, priceOf(benefit)?.amount].filter(Boolean).join(' · ')}
                onPress={() => onOpen({ ...category, childBenefit: [benefit] })}
              />
            ))}
          </RowCard>
        </PageState>
      )}
    </>
  );
}
