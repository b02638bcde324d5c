import type { ReactNode } from 'react';
import { PageShape } from '@/components/page/PageShape';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { PersonAndNetwork } from './PersonAndNetwork';
import type { Amounts } from './useAmounts';
import { useNothingToShow } from './useNothingToShow';

interface AmountsPageProps {
  shown: Amounts;
  /** The amounts. */
  children: ReactNode;
  /**
   * Shown below the amounts in any state, but only once they are settled, so that it doesn't move while the member
   * presses it.
   */
  footer: ReactNode;
}

/** The page with a plan's limits, for one person at a time. Nothing moves once it can be pressed. */
export function AmountsPage({ shown, children, footer }: AmountsPageProps) {
  const nothing = useNothingToShow();
  const { whose, state, retry } = shown;
  if (whose.state === 'loading')
    return (
      <Screen>
        <PageShape />
      </Screen>
    );
  return (
    <Screen>
      <PersonAndNetwork shown={shown} />
      <PageState state={state} onRetry={retry} {...nothing}>
        {children}
      </PageState>
      {state === 'loading' ? null : footer}
    </Screen>
  );
}
