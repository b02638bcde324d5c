import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AddressFields, addressKinds, NO_ADDRESS } from '@/components/form/person/AddressFields';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useForm } from '@/components/form/useForm';
import { useTexts } from '@/member/texts';
import { useContactEvent } from '../useContactEvent';
import { AddressChoice } from './AddressChoice';
import type { AddressType } from './addressRules';
import type { PostalChoices } from './postalChoices';
import { useAddressCheck } from './useAddressCheck';
import { useAddressSaving } from './useAddressSaving';

interface AddressFormProps {
  /** Which addresses the member may change; one at least. */
  types: readonly [AddressType, ...AddressType[]];
  /** Most people move within it. */
  homeState: string;
  onSaved: () => void;
  onCancel: () => void;
}

/** A new address: typed once, checked with the post, and saved as the member chooses. */
export function AddressForm({ types, homeState, onSaved, onCancel }: AddressFormProps) {
  const texts = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const tell = useContactEvent();
  const first = { ...NO_ADDRESS, state: homeState };
  const checks = usePersonChecks<typeof first>(addressKinds, { optional: ['addressLine2'] });
  const form = useForm(first, checks);
  const [type, setType] = useState(types[0]);
  const [choice, setChoice] = useState<keyof PostalChoices>();
  const { choices, problem, check, forget } = useAddressCheck();
  const [only, ...others] = Object.keys(choices ?? {}) as (keyof PostalChoices)[];
  const chosen = choice ?? (others.length ? undefined : only);
  const { addressLine1, city, zipCode } = form.values;
  const saving = useAddressSaving(type, chosen && choices?.[chosen], {
    isWritten: Boolean(addressLine1 || city || zipCode),
    onSaved,
  });
  const labels = {
    mailingAddress: texts.mailingAddress,
    billing: texts.billingAddress,
    permanentAddress: texts.permanentAddress,
  };

  const submit = () => {
    tell('EDIT ADDRESS SAVE');
    return form.check(checks, { every: true }) ? check(type, form.values) : undefined;
  };
  if (choices)
    return (
      <AddressChoice
        choices={choices}
        chosen={chosen}
        onChoose={setChoice}
        saving={saving}
        onBack={() => {
          setChoice(undefined);
          forget();
        }}
      />
    );
  return (
    <>
      {types.length > 1 ? (
        <RadioButtons
          title={texts.whichAddress}
          options={types.map(value => ({ value, label: labels[value] }))}
          selected={type}
          onSelect={setType}
        />
      ) : null}
      <AddressFields form={form} />
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
      <AppButton title={texts.checkAddress} onPress={submit} />
      <AppButton kind="outlined" title={cancel} onPress={onCancel} />
    </>
  );
}
