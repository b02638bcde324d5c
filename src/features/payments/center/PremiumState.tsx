import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import {
  isAutomatic,
  isCollected,
  isOwed,
  isPastDue,
  leftToPay,
  paidBy,
  whatToPay,
} from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { PlanDetail } from '@/services/member/payments';
import { Badge } from '../Badge';
import { buildPlanNameTitle } from '../rules/confirmation';
import { replaceDynamicValues } from '../rules/texts';
import { getPlannedFor } from '../selectors';

/** The current amount for one plan, its date, and who pays it. */
export function PremiumState({ plan }: { plan: PlanDetail }) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const planned = useSelector((root: object) => getPlannedFor(root, plan.contractId));
  const day = (date?: string) => formatDate(date, 'dayOfYear', { language });
  const payer = paidBy(plan);
  const isSkipped = isOwed(plan) && !isCollected(plan);
  // Of a bill that is scheduled in full, autopay takes nothing.
  const [when, date] =
    whatToPay([plan], planned).kind === 'collected'
      ? [texts.collectedOn, day(plan.scheduledAPO?.nextScheduledDate ?? plan.invoiceDueDt)]
      : [isPastDue(plan) ? texts.premiumWasDueOn : texts.premiumDueOn, day(plan.invoiceDueDt)];
  return (
    <>
      <AppText variant="bodyBold">{buildPlanNameTitle(plan) || texts.premiumOpen}</AppText>
      {isOwed(plan) ? (
        <>
          {date ? <AppText variant="note">{replaceDynamicValues(when, { date })}</AppText> : null}
          <AppText variant="amount">{formatMoney(leftToPay(plan, planned))}</AppText>
        </>
      ) : (
        <AppText variant="note">{payer ? texts[payer] : texts.premiumPaid}</AppText>
      )}
      {planned.map(({ paymentScheduleId, amountToPay, nextScheduledDate }) => (
        <AppText key={paymentScheduleId} variant="smallBold">
          {replaceDynamicValues(texts.plannedFor, {
            amount: formatMoney(amountToPay),
            date: day(nextScheduledDate),
          })}
        </AppText>
      ))}
      {isAutomatic(plan) ? <Badge of={isSkipped ? 'autopaySkipsBadge' : 'autopayOnBadge'} /> : null}
    </>
  );
}
