import WifiOff from 'lucide-react-native/icons/wifi-off';
import type { PropsWithChildren } from 'react';
import { useSelector } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { areSchedulesUnknown } from '../selectors';
import type { useBalance } from '../useBalance';

type BalanceStateProps = PropsWithChildren<Pick<ReturnType<typeof useBalance>, 'state' | 'retry'>>;

/**
 * The amount due, once the scheduled payments are known. If these can't be loaded, it must not look as if nothing were
 * due.
 */
export function BalanceState({ state, retry, children }: BalanceStateProps) {
  const { amountMissing, amountMissingNote } = useTexts('payments');
  const isWaiting = useSelector(areSchedulesUnknown) && state === 'shown';
  return (
    <PageState
      state={isWaiting ? 'loading' : state}
      failure={{ picture: WifiOff, title: amountMissing, message: amountMissingNote }}
      onRetry={retry}
    >
      {children}
    </PageState>
  );
}
