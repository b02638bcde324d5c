import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps, View } from 'react-native';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { text } from '@/themes/text';

interface BarFieldProps extends TextInputProps {
  ref?: Ref<TextInputInstance>;
  /** Shown in the field while it is empty, and its name for screen readers. */
  label: string;
  start?: ReactNode;
  /** At the end of the field, such as the button that submits it. */
  children?: ReactNode;
  /** Called when the field gets or loses the focus. */
  onFocusChange?: (isFocused: boolean) => void;
}

/** A field and its buttons in one frame: for searches and questions. */
export function BarField({ label, start, children, onFocusChange, ...input }: BarFieldProps) {
  const [isFocused, setFocused] = useState(false);
  const focus = (isNow: boolean) => () => {
    setFocused(isNow);
    onFocusChange?.(isNow);
  };
  return (
    <View style={[styles.bar, isFocused && styles.focused]}>
      {start}
      <TextInput
        aria-label={label}
        placeholder={label}
        placeholderTextColor={colors.labelSecondary}
        onFocus={focus(true)}
        onBlur={focus(false)}
        style={[text.body, styles.value]}
        {...input}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 12,
    borderWidth: 1,
    borderColor: colors.formInputBorderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  /** An outline around the whole bar, so that its size doesn't change. */
  focused: {
    borderColor: colors.hyperlinkPrimary,
    outlineStyle: 'solid',
    outlineWidth: 1,
    outlineColor: colors.hyperlinkPrimary,
  },
  value: {
    flex: 1,
    minWidth: 0,
    minHeight: touchSize,
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
