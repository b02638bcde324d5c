import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { AppModal } from '@/components/feedback/AppModal';
import { CheckBox } from '@/components/form/CheckBox';
import { RadioButtons } from '@/components/form/RadioButtons';
import { SendingBar } from '@/components/form/SendingBar';
import { addressLines } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import type { AddressPress } from './addressRules';
import type { ChosenAddress, PostalChoices } from './postalChoices';
import type { useAddressSaving } from './useAddressSaving';

interface AddressChoiceProps {
  choices: PostalChoices;
  chosen: keyof PostalChoices | undefined;
  onChoose: (choice: keyof PostalChoices) => void;
  saving: ReturnType<typeof useAddressSaving>;
  tell: (press: AddressPress) => void;
  trustsPost: boolean;
  isForBills: boolean;
  onBack: () => void;
}

const PRESSES = { entered: 'useEntered', recommended: 'useRecommended' } as const;

/**
 * Lets the member choose between their own spelling of an address and the postal service's, and confirm it before
 * anything is sent there.
 */
export function AddressChoice(props: AddressChoiceProps) {
  const { choices, chosen, onChoose, saving, tell, trustsPost, isForBills, onBack } = props;
  const texts = useTexts('myAccount');
  const { back } = useTexts('general');
  const [step, setStep] = useState<'choice' | 'terms'>('choice');
  const [isAgreed, setAgreed] = useState(false);
  const [isMissing, setMissing] = useState(false);
  const notes = { entered: texts.asEntered, recommended: texts.asPostWrites };
  const options = (Object.entries(choices) as [keyof PostalChoices, ChosenAddress][]).map(
    ([value, { zipCode: postalCode, ...address }]) => ({
      value,
      label: addressLines({ ...address, postalCode }),
      note: notes[value],
    }),
  );
  if (trustsPost) options.reverse();
  const apply = () => {
    if (chosen) tell(PRESSES[chosen]);
    if (trustsPost) return saving.save();
    setStep('terms');
  };
  const agree = () => {
    if (!isAgreed) return setMissing(true);
    tell('agree');
    setStep('choice');
    void saving.save();
  };
  return (
    <>
      <RadioButtons
        boxed
        title={options.length > 1 ? texts.chooseAddress : texts.address}
        options={options}
        selected={chosen}
        onSelect={onChoose}
        locked={saving.isResting}
      />
      <SendingBar
        title={texts.applyAddress}
        disabled={!chosen}
        state={saving.state}
        words={{ refused: texts.updateAddressFailure, unknown: texts.updateAddressUnknown }}
        onPress={apply}
        onFindOut={saving.findOut}
      />
      {saving.state === 'unknown' ? null : (
        <AppButton kind="outlined" title={back} disabled={saving.isResting} onPress={onBack} />
      )}
      <AppModal
        isVisible={step === 'terms'}
        title={isForBills ? texts.billingTermsTitle : texts.addressTermsTitle}
        message={isForBills ? texts.billingTerms : texts.addressTerms}
        onDismiss={() => setStep('choice')}
        buttons={[
          { title: back, kind: 'outlined', onPress: () => setStep('choice') },
          { title: texts.saveAddress, onPress: agree },
        ]}
      >
        <CheckBox
          isChecked={isAgreed}
          onChange={setAgreed}
          error={isMissing && !isAgreed ? texts.tickToAgree : undefined}
        >
          {texts.agreeToAddress}
        </CheckBox>
      </AppModal>
    </>
  );
}
