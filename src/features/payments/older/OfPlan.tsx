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

/** A page about one plan, as soon as that is known. It stays while the balance is asked for anew. */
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
