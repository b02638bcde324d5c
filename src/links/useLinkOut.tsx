import { useState } from 'react';
import { LinkOutTerms } from '@/components/outside/LinkOutTerms';
import type { CardHome } from './cardRules';
import type { LinkOut } from './steps';
import { useGoToPage } from './useGoToPage';

/** `useGoToPage` for a home that asks for terms before a link leaves the app. The screen draws the `terms`. */
export function useLinkOut(home: CardHome) {
  const [linkOut, askTerms] = useState<LinkOut>();
  const goToPage = useGoToPage(askTerms);
  const terms = linkOut ? (
    <LinkOutTerms
      onAccept={() => goToPage({ on: 'acceptedTerms', home, ...linkOut })}
      onClose={() => askTerms(undefined)}
    />
  ) : null;
  return { goToPage, askTerms, terms };
}
