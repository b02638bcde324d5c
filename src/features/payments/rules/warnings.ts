import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { readDate } from '@/format/readDate';
import { isCollected, isOwed, plannedFor, totalOf, totalPlanned } from '@/member/payments/whatToPay';
import type { DuplicateCheck, DuplicateCheckItem } from '@/services/member/paymentCapture';
import type { PaymentTransaction, ScheduledPayment } from '@/services/member/paymentHistory';
import type { Language } from '@/services/member/session';
import type { Takes } from '@/texts/fill';
import type { PaymentsTexts } from '@/texts/payments';
import { isBeingChecked, isNotPaid } from '../history/codes';
import { isLater, isOlder, type OrderLine, type PaymentOrder } from './order';
import { replaceDynamicValues } from './texts';

export function duplicateCheckItem({ plan, method, amount, date }: OrderLine): DuplicateCheckItem {
  const { expirationDt, brand, bankName, lastFour } = method;
  return {
    contractId: plan.contractId,
    invoiceId: plan.invoiceId,
    paymentDate: date,
    billAmount: amount,
    expirationDate: expirationDt ?? '',
    paymentMethod: brand ?? bankName,
    lastFour,
  };
}

interface NewPayment {
  order: Pick<PaymentOrder, 'source' | 'paymentScheduleId'> & {
    lines: readonly Pick<OrderLine, 'plan' | 'date' | 'amount'>[];
  };
  check?: DuplicateCheck | null;
  history?: readonly PaymentTransaction[] | null;
  schedules?: readonly ScheduledPayment[] | null;
}

interface Warning {
  /** An error prevents the payment. */
  level: 'info' | 'warning' | 'error';
  text: string;
}

const fill = <Names extends string>(
  level: Warning['level'],
  text: Takes<Names>,
  values?: Readonly<Record<NoInfer<Names>, unknown>>,
): Warning[] => [{ level, text: replaceDynamicValues(text, values) }];

/** The payment is after the due date of its bill. */
function ofDelay({ order: { lines } }: NewPayment, texts: PaymentsTexts, language: Language) {
  const late = lines.find(({ plan, date }) => {
    const [due, day] = [readDate(plan.invoiceDueDt ?? ''), readDate(date)];
    return isOwed(plan) && isLater(date) && due !== undefined && day !== undefined && day > due;
  });
  const due = late?.plan.invoiceDueDt;
  return due ? fill('warning', texts.paysLate, { date: formatDate(due, 'long', { language }) }) : [];
}

/** The same bill was paid recently. Either the plan's check or the history may be missing. */
function ofRecent(
  { order: { lines }, check, history }: NewPayment,
  texts: PaymentsTexts,
  language: Language,
) {
  if (check && !check.duplicate) return [];
  const alike = history?.filter(
    ({ invoiceId, status }) =>
      invoiceId && !isNotPaid(status) && lines.some(({ plan }) => plan.invoiceId === invoiceId),
  );
  const made = alike?.find(({ status }) => !isBeingChecked(status)) ?? alike?.[0];
  if (!made?.amountPaid || !made.paymentDate) return check ? fill('warning', texts.dontPayAgainNote) : [];
  const date = formatDate(made.paymentDate, 'long', { language });
  return fill('warning', texts.recentPaymentAlert, { amount: formatMoney(made.amountPaid), date });
}

/**
 * The payment is more than the amount due. This doesn't apply to months paid in advance, where that is always the case.
 */
function ofExcess({ order: { source, lines } }: NewPayment, texts: PaymentsTexts) {
  const due = lines[0]?.plan.planAmountDue;
  const amount = totalOf(lines);
  if (due === undefined || source === 'advance' || amount <= due) return [];
  const values = { amount: formatMoney(amount), due: formatMoney(due) };
  return fill('warning', due > 0 ? texts.moreThanDue : texts.nothingIsDue, values);
}

/** The payments that stay scheduled beside this one. */
const othersPlanned = (
  { lines, paymentScheduleId }: NewPayment['order'],
  schedules: NewPayment['schedules'],
) =>
  plannedFor(
    schedules,
    lines.map(({ plan }) => plan),
  ).filter(schedule => schedule.paymentScheduleId !== paymentScheduleId);

/** Together with scheduled payments, this is more than the amount due, or it is identical to one of them. */
function ofPlanned({ order, check, schedules }: NewPayment, texts: PaymentsTexts, language: Language) {
  if (!schedules) return fill('warning', texts.plannedNotKnown);
  const { lines } = order;
  const planned = othersPlanned(order, schedules);
  const amount = totalPlanned(planned);
  const due = lines[0]?.plan.planAmountDue ?? 0;
  const isAlike = check?.sameDate && check.sameMethod && check.sameAmount;
  const isTooMuch = totalOf([...lines, { amount }]) > due;
  if (!planned.length || !(isAlike || isTooMuch)) return [];
  const text = planned.length > 1 ? texts.duplicatePaymentsAlert : texts.duplicatePaymentAlert;
  const nextScheduleDate = formatDate(planned[0]?.nextScheduledDate, 'long', { language });
  const values = { amount: formatMoney(amount), nextScheduleDate };
  return fill('warning', text, values);
}

/** A scheduled payment gets a smaller amount. Autopay may still take the rest. */
function ofReplaced({ order: { lines, paymentScheduleId }, schedules }: NewPayment, texts: PaymentsTexts) {
  const replaced = schedules?.find(schedule => schedule.paymentScheduleId === paymentScheduleId);
  const { amountToPay = 0 } = replaced ?? {};
  return amountToPay > totalOf(lines)
    ? fill('info', texts.replacesPlanned, { amount: formatMoney(amountToPay) })
    : [];
}

/** Autopay is set up for the same bill. Its settings are known even without the plan's check. */
function ofAutopay({ order, check, schedules }: NewPayment, texts: PaymentsTexts, language: Language) {
  const { source, lines } = order;
  const isToo = check?.autopayDuplicate ?? lines.some(({ plan }) => isCollected(plan));
  if (!isToo) return [];
  if (lines.some(({ date }) => isLater(date)))
    return source === 'scheduleaPayment'
      ? []
      : fill(isOlder(source) ? 'warning' : 'error', texts.duplicatePaymentSameDetailsAlert);
  const { scheduledAPO, invoiceDueDt, planAmountDue = 0 } = lines[0]?.plan ?? {};
  const day = scheduledAPO?.nextScheduledDate ?? invoiceDueDt;
  if (!day || source === 'advance') return [];
  const planned = totalPlanned(othersPlanned(order, schedules));
  const rest = totalOf([{ amount: planAmountDue }, { amount: -totalOf(lines) }, { amount: -planned }]);
  return fill('info', rest > 0 ? texts.autopayTakesRest : texts.autopayTakesNothing, {
    amount: formatMoney(rest),
    date: formatDate(day, 'long', { language }),
  });
}

/** The warnings that members see before they pay. */
export function paymentWarnings(payment: NewPayment, texts: PaymentsTexts, language: Language): Warning[] {
  const autopay = ofAutopay(payment, texts, language);
  if (autopay.some(({ level }) => level === 'error')) return autopay;
  return [ofDelay, ofExcess, ofPlanned, ofReplaced, ofRecent]
    .flatMap(warn => warn(payment, texts, language))
    .concat(autopay);
}
