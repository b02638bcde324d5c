import { useLeaveApp } from '@/components/outside/useLeaveApp';
import type { CardHome } from './cardRules';
import type { LinkOut } from './steps';
import { useGoToPage } from './useGoToPage';

/** `useGoToPage` for a home that asks for consent before a link leaves the app. Draw the returned `terms`. */
export function useLinkOut(home: CardHome) {
  const follow = useGoToPage();
  const { leave: askTerms, terms } = useLeaveApp((link: LinkOut) =>
    follow({ on: 'acceptedTerms', home, ...link }),
  );
  return { goToPage: useGoToPage(askTerms), askTerms, terms };
}
