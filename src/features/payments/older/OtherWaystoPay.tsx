import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { useCallPlan } from './useCallPlan';
import { useWaysToPay } from './useWaysToPay';
import { WayCard } from './WayCard';

export default function OtherWaystoPay() {
  const texts = useTexts('payments');
  const { navigate } = useModule<typeof layouts.legacy>();
  const { state, ways, ask } = useWaysToPay();
  const call = useCallPlan('payment content scenario');
  return (
    <>
      <AppHeader text={texts.otherWaysToPay} hideMenu />
      <Screen>
        <PageState state={state} onRetry={ask}>
          {ways.map(way => (
            <WayCard key={way.key} way={way} onCall={call}>
              {way.key === 'store' ? (
                <AppButton
                  kind="outlined"
                  title={texts.showBarcode}
                  style={{ marginTop: 10 }}
                  onPress={() => navigate('PaymentBarcode')}
                />
              ) : null}
            </WayCard>
          ))}
        </PageState>
      </Screen>
    </>
  );
}
