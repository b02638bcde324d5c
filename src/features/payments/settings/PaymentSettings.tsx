import { View } from 'react-native';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useChange } from '@/components/form/useChange';
import { Columns } from '@/components/page/Columns';
import { Inert } from '@/components/page/Inert';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useSavedMethods } from '../laterPayments';
import { useBalance } from '../useBalance';
import { PlanSettings } from './PlanSettings';

/** The payment settings of each plan: autopay, and saved cards and accounts. */
export function PaymentSettings() {
  const texts = useTexts('payments');
  const { state, plans, retry } = useBalance();
  const methods = useSavedMethods();
  const changing = useChange();
  // The current settings stay visible while the result of a change is being checked.
  const isKnown = plans.length > 0 && methods.state === 'shown';
  const missing = state === 'shown' && plans.length ? methods : { state, retry };
  return (
    <View style={{ gap: 15 }}>
      {changing.problem ? <MessageBanner level="error">{changing.problem}</MessageBanner> : null}
      <PageState
        state={isKnown ? 'shown' : missing.state === 'shown' ? 'empty' : missing.state}
        message={texts.noMethods}
        onRetry={missing.retry}
      >
        <Inert isInert={changing.isSending}>
          <Columns>
            {plans.map(plan => (
              <PlanSettings key={plan.contractId} plan={plan} changing={changing} />
            ))}
          </Columns>
        </Inert>
      </PageState>
    </View>
  );
}
