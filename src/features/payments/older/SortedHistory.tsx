import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { DropDownButton } from '@/components/form/DropDownButton';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { PaymentsHistoryInvoices } from '../history/PaymentsHistoryInvoices';
import { PaymentsHistoryPayments } from '../history/PaymentsHistoryPayments';
import { type Arrange, entriesIn } from '../history/periods';
import { type SortOptions, sortApplications } from '../rules/sortApplications';
import { getInvoices, getPayments } from '../selectors';
import { InvoiceHistory, PaymentHistory } from '../state';

/** The two lists, with their fields for date and amount, and their names in events. */
const LISTS = {
  payments: {
    List: PaymentsHistoryPayments,
    sortBy: (root: object) => PaymentHistory.read(root).sortBy,
    changeSortBy: PaymentHistory.actions.changeSortBy,
    entries: getPayments,
    sort: PaymentHistory.actions.PaymentHistorySortedRequest,
    day: 'paymentDate',
    amount: 'amountPaid',
    event: ['Payment History CX', 'On Click of Payment History', 'show Payment History details'],
  },
  bills: {
    List: PaymentsHistoryInvoices,
    sortBy: (root: object) => InvoiceHistory.read(root).sortBy,
    changeSortBy: InvoiceHistory.actions.changeSortBy,
    entries: getInvoices,
    sort: InvoiceHistory.actions.InvoiceHistorySortedRequest,
    day: 'invoiceCreatedDt',
    amount: 'amount',
    event: ['Invoice History CX', 'On Click of Invoice History', 'show Invoice History details'],
  },
} as const;

const ORDERS = [
  { label: 'newestFirst', field: 'day', order: -1 },
  { label: 'oldestFirst', field: 'day', order: 1 },
  { label: 'highestFirst', field: 'amount', order: -1 },
  { label: 'lowestFirst', field: 'amount', order: 1 },
] as const;

/** Also sorts lists that load after the member has made a choice. */
const sortedBy =
  (sortBy: Pick<SortOptions, 'type' | 'order'>): Arrange =>
  entries =>
    sortApplications({ ...sortBy, data: entries });
/** The default order, because back ends group the entries by plan. */
const newestFirst: Arrange = (entries, dayOf) => entriesIn(entries, 'allDates', dayOf);

interface SortedHistoryProps {
  list: keyof typeof LISTS;
  contractId?: string;
}

export function SortedHistory({ list, contractId }: SortedHistoryProps) {
  const texts = useTexts('payments');
  const dispatch = useDispatch();
  const { List, sortBy, changeSortBy, entries, sort, event, ...fields } = LISTS[list];
  const data = useSelector(entries);
  const { type, order } = useSelector(sortBy);
  const [hasBegun, begin] = useKeptState(`begun ${list}`, false);
  const start = useEffectEvent(() => {
    const [name, action, label] = event;
    sendEvent(name, action, label);
    if (!hasBegun) dispatch(changeSortBy({ type: null, order: null }));
    begin(true);
  });
  useEffect(() => start(), []);

  const orders = ORDERS.map(({ label, field, order }) => ({
    value: label,
    label: texts[label],
    sortBy: { type: fields[field], order },
  }));
  const chosen = orders.find(({ sortBy }) => sortBy.type === type && sortBy.order === order);
  return (
    <>
      <DropDownButton
        title={texts.sortBy}
        face="box"
        placeholder={texts.sortBy}
        entries={orders}
        selected={chosen?.value}
        onSelect={({ sortBy }) => {
          dispatch(changeSortBy(sortBy));
          dispatch(sort({ ...sortBy, data: data?.length ? data : null }));
        }}
      />
      <List contractId={contractId} arrange={chosen ? sortedBy(chosen.sortBy) : newestFirst} />
    </>
  );
}
