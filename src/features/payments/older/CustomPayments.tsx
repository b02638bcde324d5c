import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppInput } from '@/components/form/AppInput';
import { useForm } from '@/components/form/useForm';
import { AppText } from '@/components/text/AppText';
import { parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import type { PaymentLine } from '../records';
import { emailCheck } from '../rules/paymentForm';
import { hasErrors, validatePayments } from '../rules/paymentLines';
import { buildPlanNameTitle } from '../rules/receipt';
import type { layouts } from '../screens';
import { getMethods } from '../selectors';
import { payment } from '../state';
import { PaymentEntry } from './PaymentEntry';
import { usePaymentLines } from './usePaymentLines';

const LONGEST_WAIT = 90;
const dayIn = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');

interface CustomPaymentsProps {
  plan: PlanDetail;
  source: 'today' | 'schedule';
}

export function CustomPayments({ plan, source }: CustomPaymentsProps) {
  const { contractId } = plan;
  const texts = useTexts('payments');
  const dispatch = useDispatch();
  const { navigate } = useModule<typeof layouts.legacy>();
  const saved = useSelector((root: object) => getMethods(root, contractId));
  const oneTime = useSelector((root: object) => payment.read(root).tempToken) ?? [];
  const written = useSelector((root: object) => payment.read(root).schedulePayEmail);
  const checks = [emailCheck(texts)];
  const email = useForm({ email: written ?? plan.receiptEmailAddress ?? '' }, checks);
  const { lines, put, updatePaymentData, handlePayment, removePayment } = usePaymentLines(plan, source);
  // A card that is not saved can pay today alone.
  const methods = source === 'today' ? [...saved, ...oneTime] : saved;

  const methodOf = ({ paymentMethod }: PaymentLine) =>
    methods.find(({ paymentMethodId }) => paymentMethodId === paymentMethod);

  const review = () => {
    // A card may have been removed since it was chosen.
    const checked = validatePayments(
      lines.map(line => (methodOf(line) ? line : { ...line, paymentMethod: '' })),
    );
    put(checked);
    if (!email.check(checks) || hasErrors(checked)) return;
    const address = email.values.email.trim();
    dispatch(payment.actions.changeSchedulePayEmail(address || null));
    navigate('PaymentsReview', {
      source,
      contractId,
      email: address,
      lines: checked.flatMap(line => {
        const method = methodOf(line);
        return method ? { amount: parseMoney(line.paymentAmount) ?? 0, date: line.dueDate, method } : [];
      }),
    });
  };
  return (
    <>
      <AppText variant="heading">{buildPlanNameTitle(plan) || texts.premiumOpen}</AppText>
      {lines.map((line, position) => (
        <PaymentEntry
          key={line.id}
          line={line}
          number={position + 1}
          methods={methods}
          days={source === 'schedule' ? { first: dayIn(0), last: dayIn(LONGEST_WAIT) } : undefined}
          onChange={changed => updatePaymentData(line.id, changed)}
          onRemove={lines.length > 1 ? () => removePayment(line.id) : undefined}
        />
      ))}
      <AppButton kind="link" title={texts.addPayment} onPress={handlePayment} />
      <AppButton
        kind="link"
        title={texts.addMethod}
        onPress={() => navigate('AddPaymentMethod', { contractId, source, origin: 'customize' })}
      />
      <AppInput
        label={texts.receiptEmail}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        {...email.field('email')}
      />
      <AppButton title={texts.reviewPayment} onPress={review} />
    </>
  );
}
