/*
 * Shows up to three lines: the plan's name, when the premium is due, and the amount. The first two
 * are left out if there is nothing to say.
 */
import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { getPremium } from '../premium';

/** The amount due and its due date, with the plan if that isn't the one whose name is at the top of the page. */
export function SumDue() {
  const texts = useTexts('dashboard');
  const language = useLanguage();
  const { amount, dueOn, isPastDue, count, plans } = useSelector(getPremium);
  const openPlan = useSelector(getCurrentSelectedContract)?.contractNumber;
  // Only a single premium can be named after one plan. If that plan is the open one, nothing is
  // found and the name is left out.
  const other = count === 1 ? plans.find(({ contractId }) => contractId !== openPlan) : undefined;
  const otherName = other?.products?.[0]?.displayPlanName;
  // Lateness picks the pair of texts here, and the count picks one of the pair below: two late
  // premiums use premiumsPastDue.
  const [one, several] = isPastDue
    ? [texts.premiumPastDue, texts.premiumsPastDue]
    : [texts.premiumDue, texts.premiumsDue];
  // Without a date the whole line goes, including the count.
  const date = formatDate(dueOn, 'dayOfYear', { language }) ?? '';
  return (
    <>
      {otherName ? (
        <AppText variant="smallBold" color={colors.labelTertiary}>
          {otherName}
        </AppText>
      ) : null}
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
