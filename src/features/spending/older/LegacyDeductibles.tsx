/*
 * Shows the limits without a choice of person: the question is empty and `isFamily` is left out,
 * so the family's and a person's limits appear together.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { trackVisit } from '@/member/trackVisit';
import { useAnswer } from '@/module/useAnswer';
import { accumulatorCalls } from '../calls';
import { accumulators } from '../state';
import { DeductibleTabs } from './DeductibleTabs';

/** How much members on the older platform have used of their plan's limits. */
export default function LegacyDeductibles() {
  const { deductiblesLegacyHeader } = useTexts('deductibles');
  // Taking the store itself, not a selected value, means that changes in the state don't render
  // this page again through this hook.
  const store = useStore<object>();
  // The store stays the same, so the visit is logged on mounting and not on later renders.
  useEffect(() => trackVisit(store, 'MYPLAN'), [store]);
  const reading = useAnswer(accumulators, accumulatorCalls.benefitAccumulatorRequest, {});
  return (
    <>
      <AppHeader text={deductiblesLegacyHeader} />
      <Screen>
        <DeductibleTabs reading={reading} />
      </Screen>
    </>
  );
}
