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
  /** Under them, whatever has become of them. Nobody presses it while they push it away. */
  footer: ReactNode;
}

/** The page of a plan's limits for one person after another: nothing on it moves once it can be pressed. */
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
