import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { getPremium } from '../premium';

/** A band with the amount due and its due date. */
export function SumDue() {
  const texts = useTexts('dashboard');
  const language = useLanguage();
  const { amount, dueOn, isPastDue, count } = useSelector(getPremium);
  const [one, several] = isPastDue
    ? [texts.premiumPastDue, texts.premiumsPastDue]
    : [texts.premiumDue, texts.premiumsDue];
  const date = formatDate(dueOn, 'dayOfYear', { language }) ?? '';
  return (
    <>
      {date ? (
        <AppText variant="small" color={colors.labelTertiary}>
          {count > 1 ? fill(several, { count, date }) : fill(one, { date })}
        </AppText>
      ) : null}
      <AppText variant="amount" color={colors.labelTertiary}>
        {formatMoney(amount)}
      </AppText>
    </>
  );
}
