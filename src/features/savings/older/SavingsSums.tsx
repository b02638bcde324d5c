import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Facts } from '@/components/text/Facts';
import { formatMoney } from '@/format/money';
import { useLanguage } from '@/member/useLanguage';
import type { HsaSummary } from '@/services/member/savings';

/** Leaves out amounts without a name or value. */
export const sumsIn = ({ currentBalance, contribution, distribution }: HsaSummary = {}) =>
  [currentBalance, contribution, distribution].flatMap(sum =>
    sum?.text && sum.value !== undefined ? { name: sum.text, amount: sum.value } : [],
  );

/** The three main amounts of a savings account. */
export function SavingsSums({ summary }: { summary?: HsaSummary }) {
  const language = useLanguage();
  return (
    <Card style={{ gap: 8 }}>
      {summary?.title ? <AppText variant="heading">{summary.title[language]}</AppText> : null}
      <Facts
        facts={sumsIn(summary).map(({ name, amount }) => [name[language], formatMoney(amount)])}
        variant="bodyBold"
      />
    </Card>
  );
}
