/*
 * Lets the member switch between payments and bills and limit either to a period. The choices live
 * here, and the list shown gets an `arrange` function that already knows the period, so the lists
 * need no filter logic of their own.
 */
import { StyleSheet, View } from 'react-native';
import { ToggleButton } from '@/components/cards/ToggleButton';
import { useIsWide } from '@/components/page/useIsWide';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { PaymentHistorySearchFilter } from './PaymentHistorySearchFilter';
import { PaymentsHistoryInvoices } from './PaymentsHistoryInvoices';
import { PaymentsHistoryPayments } from './PaymentsHistoryPayments';
import { entriesIn, type Period } from './periods';

/** Past payments and bills. */
export function PaymentHistory() {
  const texts = useTexts('payments');
  const isWide = useIsWide();
  const [list, show] = useKeptState<'payments' | 'bills'>('list', 'payments');
  // Held apart from the chosen list, so switching to bills leaves the period as it was.
  const [period, choose] = useKeptState<Period>('period', 'allDates');
  // The two can be swapped because both take HistoryProps.
  const List = list === 'payments' ? PaymentsHistoryPayments : PaymentsHistoryInvoices;
  // The period is the key of the list, so a new period mounts it afresh and it starts again with
  // its first entries.
  return (
    <View style={styles.page}>
      <View style={[styles.choices, isWide && styles.inRow]}>
        <View style={isWide && styles.toggle}>
          <ToggleButton
            items={[
              { key: 'payments', title: texts.payments },
              { key: 'bills', title: texts.bills },
            ]}
            selected={list}
            onSelect={show}
          />
        </View>
        <PaymentHistorySearchFilter period={period} onChange={choose} />
      </View>
      <List key={period} arrange={(entries, dayOf) => entriesIn(entries, period, dayOf)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 15 },
  choices: { gap: 12 },
  inRow: { flexDirection: 'row', alignItems: 'center' },
  toggle: { width: '40%' },
});
