import type { ReactNode } from 'react';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import type { PlanDetail } from '@/services/member/payments';
import { type PlanPlace, usePlanAt } from './usePlanAt';

interface PlanFirstProps {
  place: PlanPlace;
  /** Returns a page of the current generation, once the plan is known. */
  children: (plan: PlanDetail) => ReactNode;
}

export function PlanFirst({ place, children }: PlanFirstProps) {
  const { payments, noPaymentsDue } = useTexts('payments');
  const { state, plan, retry } = usePlanAt(place);
  if (plan) return children(plan);
  return (
    <>
      <AppHeader text={payments} hideMenu />
      <Screen>
        <PageState state={state === 'shown' ? 'empty' : state} message={noPaymentsDue} onRetry={retry} />
      </Screen>
    </>
  );
}
