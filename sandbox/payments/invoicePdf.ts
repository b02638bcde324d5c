/*
 * Turns one of a plan's bills into a PDF in the member's language. The bill is looked up by its id
 * among the invoices of the book, and the PDF's last line tells who pays it and when. That line
 * depends on the premium first and on autopay second, so a pension or an employer wins over both
 * dates. With an id that matches none of the book's invoices, the result is undefined instead of a
 * PDF.
 */
import type { Language } from '../../src/services/member/session';
import { dateInWords } from '../members/days';
import { makePdf } from '../pdf';
import type { Book } from './books';
import type { Invoice } from './invoices';
import { collectorOf } from './schedules';

const WORDS = {
  en: {
    title: 'Your premium bill',
    bill: 'Bill',
    plan: 'Plan',
    period: 'For',
    due: 'Please pay by',
    amount: 'Amount',
    pension: 'This is taken from your pension. You have nothing to pay.',
    employer: 'Your employer pays this. You have nothing to pay.',
    autopay: 'Autopay is on. We will collect this on',
  },
  es: {
    title: 'Su factura de la prima',
    bill: 'Factura',
    plan: 'Plan',
    period: 'Por',
    due: 'Pague a más tardar el',
    amount: 'Monto',
    pension: 'Se descuenta de su pensión. No tiene que pagar nada.',
    employer: 'La paga su empleador. No tiene que pagar nada.',
    autopay: 'El pago automático está activado. La cobraremos el',
  },
};

/** If a bill is paid without the member, it must not ask them to pay. */
function howToPay(book: Book, { id, due }: Invoice, language: Language) {
  const words = WORDS[language];
  const { premium, invoices } = book;
  if (premium.paymentType) return words.pension;
  if (premium.billAssocCode) return words.employer;
  // Bills come latest first, so only the newest one can be announced as collected by autopay. An
  // older bill keeps its "Please pay by", even while autopay is on.
  const isCollected = id === invoices[0]?.id && collectorOf(book);
  return `${isCollected ? words.autopay : words.due} ${dateInWords(due, language)}`;
}

/** The bill as the plan sends it by mail. */
export function invoicePdf(book: Book, invoiceId: unknown, language: Language) {
  const { invoices, contract } = book;
  const invoice = invoices.find(({ id }) => id === invoiceId);
  const words = WORDS[language];
  return (
    invoice &&
    makePdf(words.title, language, [
      `${words.bill}: ${invoice.id}`,
      `${words.plan}: ${contract.planName} (${contract.contractNumber})`,
      `${words.period}: ${dateInWords(invoice.from, language)} – ${dateInWords(invoice.thru, language)}`,
      `${words.amount}: $${invoice.amount.toFixed(2)}`,
      howToPay(book, invoice, language),
    ])
  );
}
