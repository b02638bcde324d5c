import WifiOff from 'lucide-react-native/icons/wifi-off';
import type { PropsWithChildren } from 'react';
import { useSelector } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { areSchedulesUnknown } from '../selectors';
import type { useBalance } from '../useBalance';

type BalanceStateProps = PropsWithChildren<Pick<ReturnType<typeof useBalance>, 'state' | 'retry'>>;

/** What is owed, once it is known what is planned already. Where nobody tells, that doesn't read as if nothing were. */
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
