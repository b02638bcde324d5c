import WifiOff from 'lucide-react-native/icons/wifi-off';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Inert } from '@/components/page/Inert';
import { PageShape } from '@/components/page/PageShape';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import type { PlanDetail } from '@/services/member/payments';
import { areSchedulesUnknown, getPlanDetails } from '../selectors';
import type { useBalance } from '../useBalance';

interface BalanceStateProps extends ReturnType<typeof useBalance> {
  children: (plans: readonly PlanDetail[]) => ReactNode;
}

/**
 * The amount due, once the scheduled payments are known. If these can't be loaded, it must not look as if nothing were
 * due.
 */
export function BalanceState({ state, plans, retry, children }: BalanceStateProps) {
  const { amountMissing, amountMissingNote } = useTexts('payments');
  const isWaiting = useSelector(areSchedulesUnknown) && state === 'shown';
  const lastPlans = useSelector(getPlanDetails);
  return (
    <PageState
      state={isWaiting ? 'loading' : state}
      shape={lastPlans.length ? <BalanceShape>{children(lastPlans)}</BalanceShape> : undefined}
      failure={{ picture: WifiOff, title: amountMissing, message: amountMissingNote }}
      onRetry={retry}
    >
      {children(plans)}
    </PageState>
  );
}

/**
 * An outline as high as what was last known, such as on the home, so that nothing below it moves. That itself stays
 * hidden: after a payment, somebody could pay it twice.
 */
function BalanceShape({ children }: { children: ReactNode }) {
  return (
    <View>
      <Inert isInert aria-hidden style={styles.last}>
        {children}
      </Inert>
      <View style={styles.shape}>
        <PageShape />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  last: { gap: 15, opacity: 0 },
  shape: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
