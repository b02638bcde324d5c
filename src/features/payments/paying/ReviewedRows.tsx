import { RowCard } from '@/components/cards/Card';
import { Label } from '@/components/text/Label';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { totalOf } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { BalanceCard } from '../BalanceCard';
import { buildPlanNameTitle } from '../rules/confirmation';
import { buildMethodName } from '../rules/methods';
import { isOlder, type PaymentOrder } from '../rules/order';

/** The amount, purpose, date and payment method, which can be read as a sentence. */
export function ReviewedRows({ source, lines, email }: PaymentOrder) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const [first] = lines;
  const inWords = (date?: string) => formatDate(date, 'long', { language }) ?? '';
  const total = formatMoney(totalOf(lines)) ?? '';
  const rows: (readonly [title: string, value?: string | null])[] = [
    [texts.payFor, first && buildPlanNameTitle(first.plan)],
    ...(lines.length === 1
      ? ([
          [texts.payOn, inWords(first?.date)],
          [texts.payFrom, buildMethodName(first?.method, texts)],
        ] as const)
      : lines.map(
          ({ amount, date, method }) =>
            [`${formatMoney(amount)}, ${inWords(date)}`, buildMethodName(method, texts)] as const,
        )),
    [texts.receiptTo, email],
  ];
  return (
    <>
      {isOlder(source) ? <BalanceCard descriptionText={texts.youPay} amount={total} /> : null}
      <RowCard>
        {isOlder(source) ? null : <Label title={texts.youPay} value={total} variant="amount" style={row} />}
        {rows.map(([title, value], position) =>
          value ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: two payments may be identical
            <Label key={position} title={title} value={value} variant="bodyBold" style={row} />
          ) : null,
        )}
      </RowCard>
    </>
  );
}

const row = { paddingVertical: 12 };
