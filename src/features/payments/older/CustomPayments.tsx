import { addDays } from 'date-fns/addDays';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { PersonField } from '@/components/form/person/PersonField';
import { AppText } from '@/components/text/AppText';
import { dayOf } from '@/format/dayOf';
import { mostToPay } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import type { PlanDetail } from '@/services/member/payments';
import { NoMethods } from '../methods/NoMethods';
import type { CustomPaymentsSnapshot } from '../records';
import { buildPlanNameTitle } from '../rules/confirmation';
import { getPaymentStop } from '../selectors';
import { useAskForStops } from '../useAskForStops';
import { PaymentEntry } from './PaymentEntry';
import { useCustomPayments } from './useCustomPayments';

const LONGEST_WAIT = 90;
const dayIn = (days: number) => dayOf(addDays(new Date(), days));

export interface CustomPaymentsProps {
  plan: PlanDetail;
  source: 'today' | 'schedule';
  /** The values of the form when it was last left. */
  snapshot: CustomPaymentsSnapshot | null;
  /** A card or account that was just added. */
  chosenId?: string;
}

export function CustomPayments(opened: CustomPaymentsProps) {
  const { plan, source } = opened;
  const texts = useTexts('payments');
  const form = useCustomPayments(opened);
  const { lines, methods, email, updatePaymentData, handlePayment, removePayment } = form;
  const stop = useSelector((root: object) => getPaymentStop(root, plan));
  useAskForStops();
  if (stop) return <AppText>{texts[stop]}</AppText>;
  return (
    <>
      <AppText variant="heading">{buildPlanNameTitle(plan) || texts.premiumOpen}</AppText>
      {lines.map((line, position) => (
        <PaymentEntry
          key={line.id}
          line={line}
          number={position + 1}
          methods={methods}
          most={mostToPay(plan)}
          days={source === 'schedule' ? { first: dayIn(0), last: dayIn(LONGEST_WAIT) } : undefined}
          onChange={changed => updatePaymentData(line.id, changed)}
          onRemove={lines.length > 1 ? () => removePayment(line.id) : undefined}
        />
      ))}
      {methods.length ? null : <NoMethods />}
      <AppButton kind="link" title={texts.addPayment} onPress={handlePayment} />
      <AppButton kind="link" title={texts.addMethod} onPress={form.addMethod} />
      <PersonField kind="email" label={texts.receiptEmail} {...email.field('email')} />
      <AppButton title={texts.reviewPayment} onPress={form.review} />
    </>
  );
}
