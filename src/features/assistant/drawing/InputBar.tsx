import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { BarField } from '@/components/form/BarField';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';

interface InputBarProps {
  onSend: (text: string) => unknown;
  isResting?: boolean;
  /** Why nothing can be asked now. The field keeps the focus, and what was typed. */
  pause?: string;
}

/** What is being typed stays in here until it is sent. */
export function InputBar({ isResting = false, pause, onSend }: InputBarProps) {
  const { placeHolder, send } = useTexts('chatBot');
  const field = useRef<TextInput>(null);
  const [typed, setTyped] = useState('');
  const isPaused = pause !== undefined;

  const say = () => {
    const text = typed.trim();
    field.current?.focus();
    if (!text || isResting || isPaused) return;
    setTyped('');
    void onSend(text);
  };
  return (
    <BarField
      ref={field}
      label={pause ?? placeHolder}
      {...(isPaused && { placeholder: '' })}
      start={
        isPaused ? (
          <AppText aria-hidden color={colors.labelSecondary} style={styles.pause}>
            {pause}
          </AppText>
        ) : null
      }
      returnKeyType="send"
      // The next question follows: the focus stays.
      blurOnSubmit={false}
      value={isPaused ? '' : typed}
      onChangeText={setTyped}
      onSubmitEditing={say}
      readOnly={isPaused}
    >
      {isPaused ? null : <AppButton title={send} disabled={isResting} onPress={say} />}
    </BarField>
  );
}

const styles = StyleSheet.create({ pause: { flexShrink: 1, paddingVertical: 12 } });
