/*
 * Lets the member choose a payment method, an address for receipts and give consent, then saves
 * this as the plan's autopay. One hook holds the values and their errors, another one sends them,
 * and the page joins the two in its submit step. Warnings above the fields come from the plan and
 * from payments that are already planned. A successful save closes the page, and anything else
 * leaves it open.
 */
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { CheckBox } from '@/components/form/CheckBox';
import { PersonField } from '@/components/form/person/PersonField';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { isAutomatic, isPastDue, leftToPay, totalPlanned } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import { MethodChoice } from '../methods/MethodChoice';
import { buildPlanNameTitle } from '../rules/confirmation';
import { replaceDynamicValues } from '../rules/texts';
import { getPlannedFor } from '../selectors';
import { useReport } from '../useReport';
import { useAutopay } from './useAutopay';
import { type SetUp, useAutopayForm } from './useAutopayForm';

interface AutopayFormProps extends SetUp {
  notificationSuccess?: string;
}

/** Turns on autopay, or changes how it pays. */
export function AutopayForm({ notificationSuccess, ...setUp }: AutopayFormProps) {
  const { plan } = setUp;
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const { pop } = useModule();
  const report = useReport('PAYMENT_SETTINGS');
  // Has to come before the form, which takes the state of the save as its second argument.
  const { save, isSending, isUnknown, problem } = useAutopay(plan);
  const form = useAutopayForm(setUp, isSending || isUnknown);
  const { saved, values, errors, change, field, addMethod, isComplete, done } = form;
  // Chooses only the wording of the button. Turning autopay on and changing it go through the same
  // save.
  const isOn = isAutomatic(plan);
  const language = useLanguage();
  // Used in both warnings below: for what is left of an overdue bill, and for the total already
  // planned. With two planned payments, the text for several is chosen, both go into the total,
  // and the date is that of the first entry.
  const planned = useSelector((root: object) => getPlannedFor(root, plan.contractId));

  const submit = async () => {
    // Sent before the checks, so a press on an incomplete form is reported too.
    report('SAVE_AUTOPAY', '');
    // The order matters: an incomplete form returns before save is called, so nothing is sent. If
    // save gives no success, the member stays here, where the banner above the button can show the
    // problem.
    if (!isComplete() || !(await save(values))) return;
    // Runs only after a successful save, and before the page is closed.
    done();
    // Returns to the page that shows the change.
    pop();
  };
  // During a save the fields are inert and the main button is busy, but Cancel still leaves the
  // page.
  return (
    <>
      <AppHeader text={texts.autopay} hideMenu />
      <Screen
        bottom={
          <>
            {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
            <AppButton
              title={isOn ? texts.saveChanges : texts.turnOnAutopay}
              busy={isSending}
              onPress={submit}
            />
            <AppButton kind="outlined" title={cancel} onPress={() => pop()} />
          </>
        }
      >
        {notificationSuccess ? <MessageBanner level="success">{notificationSuccess}</MessageBanner> : null}
        {Object.keys(errors).length ? (
          <MessageBanner level="error">{texts.formValidationError}</MessageBanner>
        ) : null}
        <AppText variant="heading">{buildPlanNameTitle(plan) || texts.premiumOpen}</AppText>
        <AppText>{texts.autopayNote}</AppText>
        {isPastDue(plan) ? (
          <MessageBanner level="warning">
            {replaceDynamicValues(texts.autopayLeavesOut, {
              amount: formatMoney(leftToPay(plan, planned)),
              date: formatDate(plan.invoiceDueDt, 'long', { language }),
            })}
          </MessageBanner>
        ) : null}
        {planned.length ? (
          <MessageBanner level="warning">
            {replaceDynamicValues(planned.length > 1 ? texts.autopayOverSeveral : texts.autopayOverPlanned, {
              amount: formatMoney(totalPlanned(planned)),
              date: formatDate(planned[0]?.nextScheduledDate, 'long', { language }),
            })}
          </MessageBanner>
        ) : null}
        <Inert isInert={isSending} style={{ gap: 15 }}>
          <MethodChoice
            methods={saved}
            selected={values.methodId}
            onSelect={methodId => change({ methodId })}
            onAdd={addMethod}
            error={errors.methodId}
          />
          <PersonField kind="email" label={texts.receiptEmail} {...field('email')} />
          <CheckBox
            isChecked={values.hasConsented}
            onChange={hasConsented => change({ hasConsented })}
            error={errors.hasConsented}
          >
            {texts.autopayConsent}
          </CheckBox>
        </Inert>
      </Screen>
    </>
  );
}
