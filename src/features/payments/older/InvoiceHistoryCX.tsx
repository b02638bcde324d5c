import { Tabs } from '@/components/cards/Tabs';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { SortedHistory } from './SortedHistory';

interface InvoiceHistoryProps {
  /** The contract of the only plan to show. */
  onlyFor?: string;
}

/** Past payments and bills, which members can sort. */
export default function InvoiceHistoryCX({ onlyFor }: InvoiceHistoryProps) {
  const texts = useTexts('payments');
  const [list, show] = useKeptState<'payments' | 'bills'>('list', 'payments');
  return (
    <>
      <AppHeader text={texts.PaymentHistoryTab} hideMenu />
      <Screen wide>
        <Tabs
          items={[
            { key: 'payments', title: texts.payments },
            { key: 'bills', title: texts.bills },
          ]}
          selected={list}
          onSelect={show}
        />
        <SortedHistory key={list} list={list} contractId={onlyFor} />
      </Screen>
    </>
  );
}
