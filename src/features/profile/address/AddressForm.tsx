import { type ReactNode, useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { usePress } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AddressFields } from '@/components/form/person/AddressFields';
import { RadioButtons } from '@/components/form/RadioButtons';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import { useFormButtons } from '../useFormButtons';
import { AddressChoice } from './AddressChoice';
import type { AddressType, TellAddress } from './addressRules';
import type { PostalChoices } from './postalChoices';
import { useAddressCheck } from './useAddressCheck';
import type { AddressEntry } from './useAddressForm';
import { useAddressSaving } from './useAddressSaving';

interface AddressFormProps {
  entry: AddressEntry;
  /** The addresses that the member may change. There is at least one. */
  types: readonly [AddressType, ...AddressType[]];
  tell: TellAddress;
  /** The postal service's spelling is preselected and needs no confirmation. */
  trustsPost?: boolean;
  /** Set if the form opens further down than the button that was pressed. */
  autoFocus?: boolean;
  onSaved: () => void;
  onCancel: () => void;
  /** Content that helps to fill in the form. */
  children?: ReactNode;
}

/**
 * The form for a new address. It is checked with the postal service, and saved in the spelling that the member chooses.
 */
export function AddressForm(props: AddressFormProps) {
  const { entry, types, tell, trustsPost = false, autoFocus, onSaved, onCancel, children } = props;
  const buttons = useFormButtons();
  const texts = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const { type = types[0] } = entry;
  const [choice, setChoice] = useState<keyof PostalChoices>();
  const { choices, problem, check, forget } = useAddressCheck();
  const [only, ...others] = Object.keys(choices ?? {}) as (keyof PostalChoices)[];
  const first = trustsPost ? 'recommended' : undefined;
  const chosen = choice ?? (others.length ? first : only);
  const saving = useAddressSaving(type, chosen && choices?.[chosen], { isWritten: entry.isWritten, onSaved });
  const labels = {
    mailingAddress: texts.mailingAddress,
    billing: texts.billingAddress,
    permanentAddress: texts.permanentAddress,
  };

  const submit = () => {
    tell('save', type);
    if (!entry.isRight()) return undefined;
    tell('check', type);
    return check(type, entry.values);
  };
  const { pressOnce, isBusy } = usePress(submit);
  if (choices)
    return (
      <AddressChoice
        choices={choices}
        chosen={chosen}
        onChoose={setChoice}
        saving={saving}
        tell={press => tell(press, type)}
        trustsPost={trustsPost}
        isForBills={type === 'billing'}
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
          onSelect={entry.setType}
        />
      ) : null}
      {children}
      <AddressFields form={entry} autoFocus={autoFocus} onSubmit={pressOnce} />
      {problem ? (
        <MessageBanner level="error">
          <PhoneText variant="small">{problem}</PhoneText>
        </MessageBanner>
      ) : null}
      <AppButton {...buttons.save} title={texts.checkAddress} busy={isBusy} onPress={pressOnce} />
      <AppButton {...buttons.cancel} title={cancel} onPress={onCancel} />
    </>
  );
}
