import { type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';
import { colors } from '@/themes/colors';
import { AppText } from '../../text/AppText';
import { RecordingMark } from '../../text/RecordingMark';
import { CODE_LENGTH } from './readCode';
import { useCodeWords } from './useCodeWords';

interface CodeFieldProps {
  ref?: Ref<TextInputInstance>;
  code: string;
  onChange: (text: string) => void;
  isResting: boolean;
  autoFocus?: boolean;
  /** The digits have to be typed again. */
  isWrong: boolean;
  /** The error below the field, and the id of that text. */
  error?: string;
  errorId: string;
}

const places = Array.from({ length: CODE_LENGTH }, (_, place) => place);

/** It looks like six boxes, but is a single field to type or paste into, or for the phone to fill in. */
export function CodeField(props: CodeFieldProps) {
  const { ref, code, onChange, isResting, isWrong, autoFocus, error, errorId } = props;
  const words = useCodeWords();
  const [isFocused, setFocused] = useState(false);
  const current = isFocused ? Math.min(code.length, CODE_LENGTH - 1) : undefined;
  return (
    <RecordingMark as="leftOut" style={[styles.boxes, isResting && styles.resting]}>
      {places.map(place => (
        <View
          key={place}
          aria-hidden
          style={[styles.box, isWrong && styles.wrong, place === current && styles.current]}
        >
          <AppText variant="amount">{code[place]}</AppText>
          {place === current && place === code.length ? <View style={styles.cursor} /> : null}
        </View>
      ))}
      <TextInput
        ref={ref}
        value={code}
        onChangeText={onChange}
        readOnly={isResting}
        autoFocus={autoFocus}
        aria-label={words.label}
        accessibilityHint={error}
        {...{ 'aria-invalid': isWrong, 'aria-describedby': error ? errorId : undefined }}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        caretHidden
        allowFontScaling={false}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
    </RecordingMark>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: 8, overflow: 'hidden' },
  resting: { opacity: 0.5 },
  box: {
    flex: 1,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.formInputBorderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  wrong: { borderColor: colors.formInputErrorBorderPrimary },
  current: { borderWidth: 2, borderColor: colors.hyperlinkPrimary },
  cursor: { position: 'absolute', width: 2, height: 24, backgroundColor: colors.hyperlinkPrimary },
  // Its digits are left of the boxes, so that a press on any box puts the cursor after the last digit. It is
  // almost transparent, because phones ignore fields that are fully invisible.
  input: { ...StyleSheet.absoluteFill, left: -100, fontSize: 16, opacity: 0.02, color: colors.transparent },
});
