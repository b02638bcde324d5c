import { useEffect, useEffectEvent, useState } from 'react';
import type { SuggestedProvider, SuggestedTerm, Suggestions } from '@/services/member/findCareChoices';
import { meantBy, tellsMore } from './searchFor';

interface Typed extends Pick<Suggestions, 'terms' | 'providers'> {
  /** What the suggestions belong to. */
  term: string;
  state: string;
}

interface Opens {
  onTerm: (term: SuggestedTerm, isTold: boolean) => unknown;
  onProvider: (provider: SuggestedProvider) => unknown;
  /** Nothing is known by these words: somebody may be called so. */
  onName: (name: string, isTold: boolean) => unknown;
}

/**
 * Opens what was meant where the member takes no suggestion. Whether "dermatology" is a specialty or somebody's name, and
 * whether somebody is in danger, the suggestions tell: the search key may be quicker than they are, and waits for them.
 */
export function useSearchKey(suggestions: Typed, { onTerm, onProvider, onName }: Opens) {
  const [sought, setSought] = useState<string>();
  const search = (text: string) => {
    const { term, provider } = meantBy(text, suggestions);
    // Without suggestions, nobody has looked whether the words tell of danger.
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
