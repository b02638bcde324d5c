import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { BarField } from '@/components/form/BarField';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { inThisSession } from '@/session/inThisSession';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { chatBot } from '../state';

interface InputBarProps {
  onSend: (text: string) => unknown;
  isResting?: boolean;
  /** Replaces the button's word. */
  icon?: Drawing;
  /** Says why nothing can be asked now. The field keeps its focus and text. */
  pause?: string;
}

/** The text being typed stays in this component's state until it is sent, or until the member returns. */
export function InputBar({ isResting = false, icon, pause, onSend }: InputBarProps) {
  const { placeHolder, send } = useTexts('chatBot');
  const field = useRef<TextInputInstance>(null);
  const { dispatch, getState } = useStore<object>();
  const [typed, setTyped] = useState(() => chatBot.read(getState()).typed);
  const leave = useEffectEvent(() => dispatch(chatBot.actions.changeTyped(typed)));
  useEffect(() => inThisSession(() => leave()), []);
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
      // Keeps the focus, because another question may follow.
      blurOnSubmit={false}
      value={isPaused ? '' : typed}
      onChangeText={setTyped}
      onSubmitEditing={say}
      readOnly={isPaused}
    >
      {isPaused ? null : icon ? (
        <IconButton icon={icon} label={send} size={25} onPress={say} />
      ) : (
        <AppButton title={send} disabled={isResting} onPress={say} />
      )}
    </BarField>
  );
}

const styles = StyleSheet.create({ pause: { flexShrink: 1, paddingVertical: 12 } });
