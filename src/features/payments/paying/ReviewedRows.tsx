import { RowCard } from '@/components/cards/Card';
import { Label } from '@/components/text/Label';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { PlanDetail } from '@/services/member/payments';
import { buildMethodName } from '../rules/methods';
import { buildPlanNameTitle } from '../rules/receipt';
import { totalOf } from '../rules/review';
import type { ReviewedPayment } from './ReviewPayment';

/** The payment as a sentence: you pay so much, for this, on that day, from there. */
export function ReviewedRows({ plan, lines, email }: ReviewedPayment & { plan: PlanDetail }) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const [first] = lines;
  const dayOf = (date?: string) => formatDate(date, 'long', { language }) ?? '';
  const rows: (readonly [title: string, value: string])[] =
    lines.length === 1
      ? [
          [texts.payOn, dayOf(first?.date)],
          [texts.payFrom, buildMethodName(first?.method, texts)],
        ]
      : lines.map(({ amount, date, method }) => [
          `${formatMoney(amount)}, ${dayOf(date)}`,
          buildMethodName(method, texts),
        ]);
  return (
    <RowCard>
      <Label title={texts.youPay} value={formatMoney(totalOf(lines))} variant="amount" style={row} />
      {[[texts.payFor, buildPlanNameTitle(plan)] as const, ...rows, [texts.receiptTo, email] as const].map(
        ([title, value], position) =>
          value ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: two payments may be alike
            <Label key={position} title={title} value={value} variant="bodyBold" style={row} />
          ) : null,
      )}
    </RowCard>
  );
}

const row = { paddingVertical: 12 };
