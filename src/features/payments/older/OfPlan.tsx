import type { ReactNode } from 'react';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import type { PlanDetail } from '@/services/member/payments';
import { type PlanPlace, usePlanAt } from './usePlanAt';

interface OfPlanProps {
  title: string;
  place: PlanPlace;
  children: (plan: PlanDetail) => ReactNode;
}

/** A page about one plan, which opens when the plan is known. It stays open while the balance is loaded again. */
export function OfPlan({ title, place, children }: OfPlanProps) {
  const { noPaymentsDue } = useTexts('payments');
  const { state, plan, retry } = usePlanAt(place);
  return (
    <>
      <AppHeader text={title} hideMenu />
      <Screen>
        <PageState
          state={plan ? 'shown' : state === 'shown' ? 'empty' : state}
          message={noPaymentsDue}
          onRetry={retry}
        >
          {plan ? children(plan) : null}
        </PageState>
      </Screen>
    </>
  );
}
