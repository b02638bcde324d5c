import { act, screen } from '@testing-library/react-native';
import { press, pressText, shown } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { writtenDay } from '../../../sandbox/members/days';
import { booksOf } from './paymentsForTest';
import { SchedulePaymentHistory } from './state';

/** Closes any dialog that the previous test left open. */
async function open(view: string) {
  for (const leave of ['Back', 'Cancel']) {
    const [button] = screen.queryAllByText(leave);
    if (button) await press(button);
  }
  await act(() => NavigationService.navigate('Payments'));
  await press(await screen.findByRole('combobox', { name: /^Payment Center navigation/ }));
  await press(await screen.findByRole('radio', { name: view }));
}

/** Ada has scheduled a payment for the last possible day of her bill, instead of using autopay. */
async function openPlanned() {
  const [book] = booksOf('ada');
  if (!book) throw new Error('Ada has no bills');
  const { contractId, invoices, methods } = book;
  const nextScheduledDate = writtenDay(invoices[0]?.due ?? '');
  const [method] = methods;
  book.schedules = [
    {
      paymentScheduleId: 'S1',
      contractId,
      amountToPay: 412.5,
      nextScheduledDate,
      paymentMethodId: method?.paymentMethodId,
      apoIndicator: 'N',
    },
  ];
  await open('Scheduled Payments');
}

const NOT_CHANGED = /^Nothing was changed/m;

testWrites(SchedulePaymentHistory, {
  deletePaymentSchedule: {
    member: 'ada',
    begin: async () => {
      await openPlanned();
      await pressText('Cancel payment');
      return 'Cancel payment';
    },
    says: 'Payments for a later day will be listed here.',
    denies: NOT_CHANGED,
  },
  updateScheduledPayment: {
    member: 'ada',
    begin: async () => {
      await openPlanned();
      await pressText('Change');
      await pressText('All of it: $412.50');
      await press(await screen.findByRole('radio', { name: /6789/ }));
      await pressText('Review payment');
      const button = await shown(/^Pay \$412.50 on /);
      return String(button.props.children);
    },
    says: 'Your payment is scheduled',
    denies: NOT_CHANGED,
  },
  updatePayments: {
    member: 'ada',
    begin: async () => {
      await open('Payment Settings');
      await shown('Make preferred');
      return 'Make preferred, Bank account - Calvera Savings Bank ending in 6789';
    },
    says: /6789\n+Preferred/,
    denies: NOT_CHANGED,
  },
  deletePayments: {
    member: 'ada',
    begin: async () => {
      await open('Payment Settings');
      await press(await screen.findByLabelText(/^Remove, .*6789$/));
      await shown(/^Remove .*6789\?$/);
      return 'Remove';
    },
    says: /^(?!.*6789)/s,
    denies: NOT_CHANGED,
  },
});
