/*
 * Lays out the inputs for a card, with the options for saving it beneath. The values belong to the
 * caller's `useForm`; only the number and the expiry date add handling of their own to what
 * `field` provides.
 */
import { AppInput } from '@/components/form/AppInput';
import { PersonField } from '@/components/form/person/PersonField';
import type { useForm } from '@/components/form/useForm';
import { useTexts } from '@/member/texts';
import { type CardForm, tidyExpiry } from '../rules/methodForm';
import { KeepMethod } from './KeepMethod';

type CardFieldsProps = ReturnType<typeof useForm<CardForm>> & {
  /** Clears the security code when the number changes. */
  forgetsCode?: boolean;
};

/**
 * The number's `onChangeText` stands after the spread of `field('number')` and so replaces its
 * handler. With `forgetsCode`, the new number and the emptied code go into a single `change`.
 */
export function CardFields({ values, errors, field, change, forgetsCode = false }: CardFieldsProps) {
  const texts = useTexts('payments');
  const expiry = field('expiry');
  return (
    <>
      <PersonField kind="name" label={texts.nameOnCard} autoComplete="cc-name" {...field('name')} />
      <AppInput
        label={texts.cardNumber}
        keyboardType="number-pad"
        autoComplete="cc-number"
        mask="cardNumber"
        {...field('number')}
        onChangeText={number => change({ number, ...(forgetsCode && { securityCode: '' }) })}
      />
      <AppInput
        label={texts.expiry}
        keyboardType="number-pad"
        autoComplete="cc-exp"
        mask="expiry"
        {...expiry}
        onBlur={() => {
          const tidy = tidyExpiry(values.expiry);
          // Leaving a field that is already tidy changes nothing.
          if (tidy !== values.expiry) change({ expiry: tidy });
          // The `onBlur` above replaces the one from `field`, so the form's own handling would be
          // lost without this call.
          expiry.onBlur();
        }}
      />
      <AppInput
        label={texts.securityCode}
        keyboardType="number-pad"
        autoComplete="cc-csc"
        maxLength={4}
        {...field('securityCode')}
      />
      <KeepMethod title={texts.keepCard} values={values} error={errors.isKept} change={change} />
    </>
  );
}
