import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { text as styleOf } from '@/themes/text';

interface InputBarProps {
  onSend: (text: string) => unknown;
  isResting?: boolean;
}

/** What is being typed stays in here until it is sent. */
export function InputBar({ isResting = false, onSend }: InputBarProps) {
  const { placeHolder, send } = useTexts('chatBot');
  const field = useRef<TextInput>(null);
  const [typed, setTyped] = useState('');
  const [isFocused, setFocused] = useState(false);

  const say = () => {
    const text = typed.trim();
    field.current?.focus();
    if (!text || isResting) return;
    setTyped('');
    void onSend(text);
  };
  return (
    <View style={[styles.bar, isFocused && styles.focused]}>
      <TextInput
        ref={field}
        aria-label={placeHolder}
        placeholder={placeHolder}
        placeholderTextColor={colors.labelSecondary}
        returnKeyType="send"
        // The next question follows: the focus stays.
        blurOnSubmit={false}
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={say}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styleOf.body, styles.value]}
      />
      <AppButton title={send} disabled={isResting} onPress={say} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.formInputBorderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  focused: {
    borderColor: colors.hyperlinkPrimary,
    outlineStyle: 'solid',
    outlineWidth: 1,
    outlineColor: colors.hyperlinkPrimary,
  },
  value: {
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    paddingHorizontal: 14,
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
