import { useDispatch, useSelector } from 'react-redux';
import type { OrderSource } from '../rules/order';
import { payment } from '../state';

const { actions } = payment;

const CONTACTS = {
  confirmation: {
    phone: ['confirmationPhone', actions.changeConfirmationPhone],
    email: ['confirmationEmail', actions.changeConfirmationEmail],
  },
  paymentsConfirmation: {
    phone: ['paymentsConfirmationPhone', actions.changePaymentsConfirmationPhone],
    email: ['paymentsConfirmationEmail', actions.changePaymentsConfirmationEmail],
  },
  payInAdvanceConfirmation: {
    phone: ['payInAdvanceConfirmationPhone', actions.changePayInAdvanceConfirmationPhone],
    email: ['payInAdvanceConfirmationEmail', actions.changePayInAdvanceConfirmationEmail],
  },
} as const;

/** On the older platform, each confirmation stores its own contact data. */
const PAGES: Partial<Record<OrderSource, keyof typeof CONTACTS>> = {
  today: 'paymentsConfirmation',
  schedule: 'paymentsConfirmation',
  advance: 'payInAdvanceConfirmation',
};

/** The phone number or email address for receipts as last typed. Null if nothing has been typed yet. */
export function useHeldContact(kind: 'phone' | 'email', source: OrderSource = 'makeaPayment') {
  const dispatch = useDispatch();
  const [key, change] = CONTACTS[PAGES[source] ?? 'confirmation'][kind];
  const held = useSelector((root: object) => payment.read(root)[key]);
  return [held, (typed: string) => void dispatch(change(typed))] as const;
}
