import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { AppInput } from '@/components/form/AppInput';
import { CheckBox } from '@/components/form/CheckBox';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useForm } from '@/components/form/useForm';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { PlanDetail } from '@/services/member/payments';
import { autopayChecks, type AutopayForm as Form, isAutomatic } from '../rules/autopay';
import { buildMethodName, methodChoices } from '../rules/methods';
import type { layouts } from '../screens';
import { getMethods } from '../selectors';
import { useAutopay } from './useAutopay';

/** Turns autopay on, changes how it pays, and turns it off. */
export function AutopayForm({ plan, chosenId }: { plan: PlanDetail; chosenId?: string }) {
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const { navigate } = useModule<typeof layouts.digital>();
  const { contractId, scheduledAPO, receiptEmailAddress } = plan;
  const saved = useSelector((root: object) => getMethods(root, contractId));
  const { chosen } = methodChoices({ saved, chosenId, scheduledId: scheduledAPO?.paymentMethodId });
  const [draft, keepDraft] = useKeptState<Form>('form', {
    email: scheduledAPO?.receiptEmailAddress ?? receiptEmailAddress ?? '',
    methodId: null,
    hasConsented: false,
  });
  const form = useForm<Form>({ ...draft, methodId: chosen?.paymentMethodId ?? null });
  const { values, errors, change, field } = form;
  const { save, turnOff, isSending, problem } = useAutopay(plan);
  const isOn = isAutomatic(plan);
  const noMethod = {
    fails: ({ methodId }: Form) => !methodId,
    message: texts.methodRequired,
    fields: ['methodId' as const],
  };

  const submit = async () => {
    if (form.check([...autopayChecks(texts), noMethod], { every: true })) await save(values);
  };
  const askToTurnOff = () =>
    showAlert({
      message: texts.turnOffQuestion,
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.turnOffAutopay, onPress: () => void turnOff() },
      ],
    });
  const addMethod = () => {
    keepDraft(values);
    navigate('addPayment', { contractId, isForLater: true });
  };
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
          </>
        }
      >
        <AppText>{texts.autopayNote}</AppText>
        <Inert isInert={isSending} style={{ gap: 15 }}>
          <RadioButtons
            title={texts.methodQuestion}
            options={saved.map(method => ({
              value: method.paymentMethodId,
              label: buildMethodName(method, texts),
            }))}
            selected={values.methodId}
            onSelect={methodId => change({ methodId })}
            error={errors.methodId}
          />
          <AppButton kind="link" title={texts.addMethod} onPress={addMethod} />
          <AppInput
            label={texts.receiptEmail}
            keyboardType="email-address"
            autoCapitalize="none"
            {...field('email')}
          />
          <CheckBox
            isChecked={values.hasConsented}
            onChange={hasConsented => change({ hasConsented })}
            error={errors.hasConsented}
          >
            {texts.autopayConsent}
          </CheckBox>
          {isOn ? <AppButton kind="link" title={texts.turnOffAutopay} onPress={askToTurnOff} /> : null}
        </Inert>
      </Screen>
    </>
  );
}
