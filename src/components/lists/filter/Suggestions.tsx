/*
 * Draws the suggestions below a search field and announces how many there are. The `id` links the
 * list to its field, and `RowRole` hands the role of a suggestion to the rows inside. Group
 * headings sit in a box with props of their own, since they stand among the suggestions without
 * being one.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { View } from 'react-native';
import {
  amongSuggestions,
  openSuggestions,
  suggestionList,
  suggestionRole,
} from '@/native/input/suggestions';
import { RowRole } from '../../buttons/RowRole';
import { SectionHeading } from '../../cards/SectionHeading';
import { useAnnouncement } from '../../text/useAnnouncement';
import { useFilterWords } from './useFilterWords';

interface SuggestionsProps extends PropsWithChildren {
  /** The `list` of the field to which they belong. */
  id: string;
  /**
   * Given by the caller, because the children may be nested in groups and aren't counted here.
   */
  count: number;
}

/** Suggestions for a `SearchBarComponent`: `LinkRow`s, possibly in groups. Their number is read out. */
export function Suggestions({ id, count, children }: SuggestionsProps) {
  const words = useFilterWords();
  useAnnouncement(words.suggestions(count));
  // Runs again if `id` changes. Its result goes back to React, which calls a returned function as
  // the cleanup.
  useEffect(() => openSuggestions(id), [id]);
  return (
    <RowRole value={suggestionRole}>
      <View id={id} aria-label={words.suggestions(count)} {...suggestionList}>
        {children}
      </View>
    </RowRole>
  );
}

export function SuggestionGroup({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View role="group" aria-label={title}>
      <View {...amongSuggestions}>
        <SectionHeading title={title} />
      </View>
      {children}
    </View>
  );
}
