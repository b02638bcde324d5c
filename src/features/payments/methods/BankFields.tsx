/*
 * Lays out the inputs for a bank account, with the options for saving it beneath. It holds no
 * values: they belong to the caller's `useForm`, and `field` links each input to its key in
 * `BankForm`.
 */
import { AppInput } from '@/components/form/AppInput';
import { PersonField } from '@/components/form/person/PersonField';
import type { useForm } from '@/components/form/useForm';
import { useTexts } from '@/member/texts';
import type { BankForm } from '../rules/methodForm';
import { KeepMethod } from './KeepMethod';

/**
 * Equals what `useForm` returns, so that the page can spread its whole form into this component.
 */
type BankFieldsProps = ReturnType<typeof useForm<BankForm>>;

export function BankFields({ values, errors, field, change }: BankFieldsProps) {
  const texts = useTexts('payments');
  return (
    <>
      <PersonField kind="name" label={texts.accountHolder} {...field('accountHolder')} />
      <AppInput
        label={texts.routingNumber}
        isSecret
        keyboardType="number-pad"
        autoComplete="off"
        {...field('routingNumber')}
      />
      <AppInput
        label={texts.accountNumber}
        isSecret
        keyboardType="number-pad"
        autoComplete="off"
        {...field('accountNumber')}
      />
      <KeepMethod title={texts.keepAccount} values={values} error={errors.isKept} change={change} />
    </>
  );
}
