import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useCallPlan } from './useCallPlan';
import { useWaysToPay } from './useWaysToPay';
import { WayCard } from './WayCard';

/** The editors' information about ways to pay. */
export default function PaymentContent() {
  const texts = useTexts('payments');
  const { state, ways, ask } = useWaysToPay();
  const call = useCallPlan('payment content scenario');
  return (
    <>
      <AppHeader text={texts.payments} hideMenu />
      <Screen>
        <PageState state={state} onRetry={ask}>
          {ways.map(way => (
            <WayCard key={way.key} way={way} onCall={call} />
          ))}
        </PageState>
      </Screen>
    </>
  );
}
