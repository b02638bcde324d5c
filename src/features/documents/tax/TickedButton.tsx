import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { CheckBox } from '@/components/form/CheckBox';
import { useTexts } from '@/member/texts';

interface TickedButtonProps {
  terms: string;
  title: string;
  onTick?: () => void;
  onPress: () => void;
}

/** A button that requires a checkbox to be ticked first. */
export function TickedButton({ terms, title, onTick, onPress }: TickedButtonProps) {
  const { termsErrorMessage } = useTexts('taxStatements');
  const [isChecked, setChecked] = useState(false);
  const [isMissing, setMissing] = useState(false);
  return (
    <>
      <CheckBox
        isChecked={isChecked}
        onChange={isNow => {
          onTick?.();
          setMissing(false);
          setChecked(isNow);
        }}
        error={isMissing ? termsErrorMessage : undefined}
      >
        {terms}
      </CheckBox>
      <AppButton title={title} onPress={() => (isChecked ? onPress() : setMissing(true))} />
    </>
  );
}
