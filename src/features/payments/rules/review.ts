/*
 * Words the pay button by the dates of the lines: for today, for one later payment with its day,
 * or for several as planned. The amount is the total of all lines.
 */
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { totalOf } from '@/member/payments/whatToPay';
import type { Language } from '@/services/member/session';
import type { PaymentsTexts } from '@/texts/payments';
import { isLater, type OrderLine } from './order';
import { replaceDynamicValues } from './texts';

/** The text of the button to pay, with the amount and date. */
export function payButton(
  lines: readonly Pick<OrderLine, 'amount' | 'date'>[],
  texts: PaymentsTexts,
  language: Language,
) {
  const amount = formatMoney(totalOf(lines));
  const [first] = lines;
  // An empty list ends here too, since none of its dates is later.
  if (!lines.some(({ date }) => isLater(date))) return replaceDynamicValues(texts.payToday, { amount });
  return lines.length === 1
    ? replaceDynamicValues(texts.payLater, { amount, date: formatDate(first?.date, 'long', { language }) })
    : replaceDynamicValues(texts.payAsPlanned, { amount });
}
