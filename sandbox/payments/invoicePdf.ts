import type { Language } from '../../src/services/member/session';
import { makePdf } from '../pdf';
import { type Book, slashed } from './books';

const WORDS = {
  en: {
    title: 'Your premium bill',
    bill: 'Bill',
    plan: 'Plan',
    period: 'For',
    due: 'Please pay by',
    amount: 'Amount',
  },
  es: {
    title: 'Su factura de la prima',
    bill: 'Factura',
    plan: 'Plan',
    period: 'Por',
    due: 'Pague antes del',
    amount: 'Importe',
  },
};

/** The bill as the plan mails it. */
export function invoicePdf({ invoices, contract }: Book, invoiceId: unknown, language: Language) {
  const invoice = invoices.find(({ id }) => id === invoiceId);
  const words = WORDS[language];
  return (
    invoice &&
    makePdf(words.title, [
      `${words.bill}: ${invoice.id}`,
      `${words.plan}: ${contract.planName} (${contract.contractNumber})`,
      `${words.period}: ${slashed(invoice.from)} - ${slashed(invoice.thru)}`,
      `${words.due}: ${slashed(invoice.due)}`,
      `${words.amount}: $${invoice.amount.toFixed(2)}`,
    ])
  );
}
