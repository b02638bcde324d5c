import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import { Label } from '@/components/text/Label';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CapturedPayment } from '@/services/member/paymentCapture';
import { buildPlanNameTitle, isToCome, monthsOf, wasTaken } from '../rules/confirmation';
import { getPlanDetails } from '../selectors';

/** The result of each payment, if several were sent together. */
export function EachPayment({ payments }: { payments: readonly CapturedPayment[] }) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const plans = useSelector(getPlanDetails);
  const isForSeveral = new Set(payments.map(({ contractId }) => contractId)).size > 1;
  const planOf = ({ contractId, planNm }: CapturedPayment) => {
    const plan = plans.find(known => known.contractId === contractId);
    return (plan && buildPlanNameTitle(plan)) || planNm;
  };
  return (
    <RowCard>
      {payments.map((payment, position) => {
        const { amountPaid, paymentAmount, scheduledDate, confirmationNumber, message } = payment;
        const day = formatDate(scheduledDate, 'long', { language });
        const why = confirmationNumber && `${texts.confirmationNumber} ${confirmationNumber}`;
        const taken = [isToCome(payment) && texts.plannedTitle, day, monthsOf(payment, language), why]
          .filter(Boolean)
          .join(' · ');
        return (
          <Label
            // biome-ignore lint/suspicious/noArrayIndexKey: two payments may be identical
            key={position}
            title={[isForSeveral && planOf(payment), formatMoney(amountPaid ?? paymentAmount)]
              .filter(Boolean)
              .join(' · ')}
            value={wasTaken(payment) ? taken : `${texts.notPaid}. ${message ?? ''}`}
            style={{ paddingVertical: 12 }}
          />
        );
      })}
    </RowCard>
  );
}
