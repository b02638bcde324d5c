import WifiOff from 'lucide-react-native/icons/wifi-off';
import type { PropsWithChildren } from 'react';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import type { useBalance } from '../useBalance';

type BalanceStateProps = PropsWithChildren<Pick<ReturnType<typeof useBalance>, 'state' | 'retry'>>;

/** What is owed. Where nobody tells, that doesn't read as if nothing were. */
export function BalanceState({ state, retry, children }: BalanceStateProps) {
  const { amountMissing, amountMissingNote } = useTexts('payments');
  const { tryAgain } = useTexts('general');
  return (
    <PageState
      state={state === 'failed' ? 'empty' : state}
      picture={WifiOff}
      title={amountMissing}
      message={amountMissingNote}
      action={{ title: tryAgain, onPress: retry }}
    >
      {children}
    </PageState>
  );
}
