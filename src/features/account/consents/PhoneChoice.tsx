import { DropDownButton } from '@/components/form/DropDownButton';
import { isSameNumber, writeNumber } from '@/member/account/contacts';
import { useTexts } from '@/member/texts';

interface PhoneChoiceProps {
  phones: readonly { label: string }[];
  selected: string;
  isResting: boolean;
  onSelect: (number: string) => void;
}

/** Chooses the phone number for a consent. */
export function PhoneChoice({ phones, selected, isResting, onSelect }: PhoneChoiceProps) {
  const texts = useTexts('myAccount');
  return (
    <DropDownButton
      face="box"
      title={texts.whichNumber}
      placeholder={texts.selectOne}
      disabled={isResting}
      entries={phones.map(({ label }) => ({ label: writeNumber(label), value: label }))}
      selected={phones.find(({ label }) => isSameNumber(label, selected))?.label}
      onSelect={({ value }) => onSelect(value)}
    />
  );
}
