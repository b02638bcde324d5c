/*
 * Turns the result of `useSuggestions` into titled groups of rows that can be pressed. Terms and
 * providers are filtered and mapped to rows, the groups are put in the order for the older or the
 * newer generation, and groups without rows are dropped. The remaining groups decide the page
 * state, the count given to `Suggestions` and whether `CallNurse` appears. Nothing is stored here:
 * presses go to `onTerm` and `onProvider`, and a retry goes back to the hook that supplied the
 * suggestions.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import DollarSign from 'lucide-react-native/icons/dollar-sign';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Pill from 'lucide-react-native/icons/pill';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import type { ReactNode } from 'react';
import { SSProviderImageCard } from '@/care/provider/SSProviderImageCard';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { SuggestionGroup, Suggestions } from '@/components/lists/filter/Suggestions';
import { CallNurse } from '@/components/outside/CallNurse';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import type { SuggestedProvider, SuggestedTerm } from '@/services/member/findCareChoices';
import { fill } from '@/texts/fill';
import { Marked } from './Marked';
import { useNothingFound } from './useNothingFound';
import type { useSuggestions } from './useSuggestions';

interface SuggestionListProps {
  /** Connects the suggestions to the search field, whose `list` this is. */
  id: string;
  suggestions: ReturnType<typeof useSuggestions>;
  onTerm: (term: SuggestedTerm) => void;
  onProvider: (provider: SuggestedProvider) => void;
  /** The previous generation has no costs. It lists places twice: together with doctors, and separately. */
  isOlder?: boolean;
}

/**
 * The title is also the group's React key, so groups shown together need different titles.
 */
type Section = [title: string, rows: ReactNode[]];

/**
 * Treats undefined, an empty text and "N/A" in upper or lower case alike, so that none of them
 * ends up in a row's note.
 */
const isMissing = (text = '') => !text || text.toLowerCase() === 'n/a';
const signOfPlace = (name: string) => (/pharmacy/i.test(name) ? Pill : Building2);

/** Suggestions for the typed text, grouped by kind. */
export function SuggestionList({
  id,
  suggestions,
  onTerm,
  onProvider,
  isOlder = false,
}: SuggestionListProps) {
  const texts = useTexts('providerSearch');
  const nothing = useNothingFound();
  const { terms, providers, state, retry, term: typed } = suggestions;
  // An unknown distance becomes NaN and gives an empty text, as does 0. A distance of 2.345 is
  // filled in as 2.3.
  const milesTo = (distance?: number) =>
    Number(distance) ? fill(texts.miles, { miles: Number(distance).toFixed(1) }) : '';

  // Rows keep the order of `terms`, whatever the order of `types`. One group can mix two types, so
  // the key joins the type to the id, or to the text if there is no id.
  const termRows = (icon: typeof Pill, ...types: SuggestedTerm['type'][]) =>
    terms
      .filter(({ type, term }) => term && types.includes(type))
      .map(term => (
        <LinkRow
          key={`${term.type} ${term.id ?? term.term}`}
          icon={icon}
          title={<Marked typed={typed}>{term.term}</Marked>}
          onPress={() => onTerm(term)}
        />
      ));
  const providerRows = (...categories: SuggestedProvider['category'][]) =>
    providers
      .filter(({ category, name }) => name && categories.includes(category))
      .map(provider => {
        const { id, name, specialty = '', distance } = provider;
        const isPerson = provider.category === 'physicians';
        // People have their specialty in both layouts, places only if `isOlder`. If this is empty,
        // the note leaves it out, so a distance alone has no dot before it.
        const said = (isPerson || isOlder) && !isMissing(specialty) ? specialty : '';
        return (
          <LinkRow
            key={id ?? name}
            icon={isPerson ? <SSProviderImageCard provider={provider} size={40} /> : signOfPlace(name)}
            title={<Marked typed={typed}>{name}</Marked>}
            note={[said, milesTo(distance)].filter(Boolean).join(' · ')}
            onPress={() => onProvider(provider)}
          />
        );
      });
  const specialties: Section = [texts.ssCareCategorySpecialities, termRows(Stethoscope, 'specialty', 'type')];
  const conditions: Section = [texts.ssCareCategoryConditions, termRows(HeartPulse, 'condition')];
  const facilities: Section = [texts.ssCareCategoryFacility, providerRows('facilities')];
  // The order here is the order on the page. Procedures have a group only in the second layout, so
  // the older generation gets no rows for them.
  const sections: Section[] = isOlder
    ? [
        [texts.providersAndFacilities, providerRows('physicians', 'facilities')],
        facilities,
        specialties,
        conditions,
      ]
    : [
        specialties,
        conditions,
        [texts.ssCareCategoryCost, termRows(DollarSign, 'procedure', 'procedure-category')],
        [texts.ssCareCategoryProvider, providerRows('physicians')],
        facilities,
      ];
  const found = sections.filter(([, rows]) => rows.length);
  // Judged by the groups, not by the raw suggestions, which may all have been filtered out.
  // `CallNurse` appears for each result except 'loading' and 'shown'.
  const shown = listState(state, found);
  return (
    <>
      <PageState state={shown} {...nothing} onRetry={retry}>
        <Suggestions id={id} count={found.flatMap(([, rows]) => rows).length}>
          {found.map(([title, rows]) => (
            <SuggestionGroup key={title} title={title}>
              <RowCard>{rows}</RowCard>
            </SuggestionGroup>
          ))}
        </Suggestions>
      </PageState>
      {['loading', 'shown'].includes(shown) ? null : <CallNurse kind="outlined" />}
    </>
  );
}
