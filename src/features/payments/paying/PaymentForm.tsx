import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { DateField } from '@/components/calendar/DateField';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AmountInput } from '@/components/form/AmountInput';
import { PersonField } from '@/components/form/person/PersonField';
import { RadioButtons } from '@/components/form/RadioButtons';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { dayOf } from '@/format/dayOf';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { isPastDue } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { MethodChoice } from '../methods/MethodChoice';
import { buildPlanNameTitle } from '../rules/confirmation';
import { paysOnce } from '../rules/paymentForm';
import { replaceDynamicValues } from '../rules/texts';
import { getIsPaying } from '../selectors';
import { type PaidFor, usePaymentForm } from './usePaymentForm';
import { usePressesOnForm } from './usePressesOnForm';

interface PaymentFormProps extends PaidFor {
  notificationSuccess?: string;
}

/** The form for the amount, date and payment method. Nothing is paid from this page. */
export function PaymentForm(props: PaymentFormProps) {
  const { plan } = props;
  const texts = useTexts('payments');
  const language = useLanguage();
  const { cancel } = useTexts('general');
  const form = usePaymentForm(props);
  const { values, errors, field, change, choices, choose, dates, left } = form;
  const presses = usePressesOnForm(props.source, form);
  const day = field('date');
  // True while a payment is being sent, even if the member has left its page.
  const isPaying = useSelector(getIsPaying);
  const full = replaceDynamicValues(left === plan.planAmountDue ? texts.fullAmount : texts.restAmount, {
    amount: formatMoney(left),
  });
  return (
    <>
      <AppHeader text={texts.makePayment} hideMenu />
      <Screen
        bottom={
          <>
            <AppButton title={texts.reviewPayment} busy={isPaying} onPress={presses.review} />
            <AppButton kind="outlined" title={cancel} onPress={presses.cancel} />
          </>
        }
      >
        {/* A card for single use is removed if it was refused, and then the message would be wrong. */}
        {props.notificationSuccess &&
        choices.some(({ paymentMethodId }) => paymentMethodId === props.chosenId) ? (
          <MessageBanner level="success">{props.notificationSuccess}</MessageBanner>
        ) : null}
        {form.isRefused && Object.keys(errors).length ? (
          <MessageBanner level="error">{texts.formValidationError}</MessageBanner>
        ) : null}
        {dates.isPastDue ? (
          <MessageBanner level="warning">
            {replaceDynamicValues(isPastDue(plan) ? texts.payNowPastDue : texts.payBy, {
              date: formatDate(plan.invoiceDueDt, 'dayOfYear', { language }),
            })}
          </MessageBanner>
        ) : null}
        <AppText variant="heading">{buildPlanNameTitle(plan) || texts.premiumOpen}</AppText>
        <RadioButtons
          title={texts.amountQuestion}
          options={[
            ...(left > 0 ? [{ value: 'fullAmount' as const, label: full }] : []),
            { value: 'anotherAmount', label: texts.anotherAmount },
          ]}
          selected={values.amountKind}
          onSelect={amountKind => change({ amountKind })}
          error={values.amountKind === 'fullAmount' ? errors.amount : undefined}
        />
        {values.amountKind === 'anotherAmount' ? (
          <AmountInput
            label={texts.amountLabel}
            // Not when returning to the form, because the amount is already filled in.
            autoFocus={!values.amount}
            {...field('amount')}
          />
        ) : null}
        <DateField
          label={texts.dateLabel}
          {...day}
          value={formatDate(values.date, 'yyyy-MM-dd') ?? ''}
          onChangeText={chosen => change({ date: formatDate(chosen, 'MM/dd/yyyy') ?? '' })}
          first={dayOf(new Date())}
          last={formatDate(form.lastDay, 'yyyy-MM-dd') ?? undefined}
        />
        {paysOnce(values.methodId) ? <AppText variant="note">{texts.paysTodayOnly}</AppText> : null}
        <MethodChoice
          methods={choices}
          selected={values.methodId}
          onSelect={choose}
          onAdd={presses.addMethod}
          error={errors.methodId}
        />
        <PersonField kind="email" label={texts.receiptEmail} style={styles.email} {...field('email')} />
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ email: { marginTop: 5 } });
