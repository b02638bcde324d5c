import { useEffect, useEffectEvent, useState } from 'react';
import type { SuggestedProvider, SuggestedTerm, Suggestions } from '@/services/member/findCareChoices';
import { meantBy, tellsMore } from './searchFor';

interface Typed extends Pick<Suggestions, 'terms' | 'providers'> {
  /** The text that the suggestions are for. */
  term: string;
  state: string;
}

interface Opens {
  onTerm: (term: SuggestedTerm, isTold: boolean) => unknown;
  onProvider: (provider: SuggestedProvider) => unknown;
  /** Called if there are no suggestions, because the text may be somebody's name. */
  onName: (name: string, isTold: boolean) => unknown;
}

/**
 * Decides what the search key opens if the member picks no suggestion. Only the suggestions show whether "dermatology"
 * is a specialty or a name, and whether somebody is in danger. The member may press the key before they have arrived,
 * so this waits for them.
 */
export function useSearchKey(suggestions: Typed, { onTerm, onProvider, onName }: Opens) {
  const [sought, setSought] = useState<string>();
  const search = (text: string) => {
    const { term, provider } = meantBy(text, suggestions);
    // If the suggestions failed, it's unknown whether the text points to an emergency, so it is assumed.
    const isTold = tellsMore(text) || suggestions.state === 'failed';
    if (provider) onProvider(provider);
    else if (term) onTerm(term, isTold);
    else if (text) onName(text, isTold);
  };
  const searchOnceKnown = useEffectEvent(() => {
    if (sought === undefined) return;
    setSought(undefined);
    if (sought.trim() === suggestions.term) search(suggestions.term);
  });
  const isKnown = suggestions.state !== 'loading';
  useEffect(() => {
    if (isKnown && sought !== undefined) searchOnceKnown();
  }, [isKnown, sought]);
  return setSought;
}
