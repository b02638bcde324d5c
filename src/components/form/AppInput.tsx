import { type ReactNode, type Ref, useId, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { text } from '@/themes/text';
import { AppText } from '../text/AppText';
import { useWords } from '../text/useWords';
import { ErrorMessage } from './ErrorMessage';
import { isSecretField, tellKind } from './fieldKinds';
import { type Mask, masks } from './masks';
import { useOpenedField } from './useOpenedField';
import { useReturnKey } from './useReturnKey';
import { ValidationRules, type ValidationType } from './ValidationRules';

export interface AppInputProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  /** Stands above the value; the screen reader's name of the field. */
  label: string;
  /** Under the field: says how to mend the value. */
  error?: string;
  /** Under the field while there is no error. */
  hint?: string;
  /** What nobody else may ever read: it stays out of whatever the device keeps. */
  isSecret?: boolean;
  /** Lets the field check its own value. */
  type?: ValidationType;
  /** Writes what is typed as such things are written. Whoever mends the middle of a text is left alone. */
  mask?: Mask;
  /** A sheet for a sentence or two. */
  isShort?: boolean;
  /** Stands at the end of the line: what else helps to fill the field. */
  end?: ReactNode;
  /** Told when the member shows or hides a password. */
  onReveal?: (isShown: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

function isValidFor(type: ValidationType | undefined, value = '') {
  return type === undefined || ValidationRules.validateTypeRules(type, value)?.length === 0;
}

/** The field has its own use for the reference that a page may want, too. */
function pass(field: TextInput | null, ref: Ref<TextInput> | undefined) {
  if (typeof ref === 'function') return ref(field);
  if (ref) ref.current = field;
}

/** A field to write in. Names, phone numbers and the like have a `PersonField`. */
export function AppInput(props: AppInputProps) {
  const { label, error, hint, type, mask, end, style, isShort, secureTextEntry, onReveal, ...rest } = props;
  const { ref, isSecret: _isSecret, ...input } = rest;
  const words = useWords();
  const id = useId();
  const own = useRef<TextInput>(null);
  useOpenedField(own);
  const returnKey = useReturnKey(own, input);
  const [isFocused, setFocused] = useState(false);
  const [isLeft, setLeft] = useState(false);
  const [isShown, setShown] = useState(false);

  // Nobody wants to be corrected in the middle of a first word.
  const isJudged = isLeft || !isFocused;
  const message = isJudged && !isValidFor(type, input.value) ? words.invalid(label) : error;
  const calmColor = isFocused ? colors.hyperlinkPrimary : colors.formInputBorderPrimary;
  const write = (typed: string) => {
    const isAtEnd = typed.startsWith(input.value ?? '');
    input.onChangeText?.(mask && isAtEnd ? masks[mask](typed) : typed);
  };
  const reveal = () => {
    setShown(!isShown);
    onReveal?.(!isShown);
  };
  const lineColor = message ? colors.formInputErrorBorderPrimary : calmColor;

  return (
    <View style={style}>
      <AppText variant="note" color={message && colors.labelFieldError} aria-hidden style={styles.label}>
        {label}
      </AppText>
      <View
        style={[
          styles.line,
          input.multiline && styles.sheet,
          { borderColor: lineColor },
          (message || isFocused) && styles.strong,
        ]}
      >
        <TextInput
          placeholderTextColor={colors.formInputPlaceholderPrimary}
          // Browsers would note a whole letter in their own files.
          autoComplete={input.multiline ? 'off' : undefined}
          {...input}
          {...returnKey}
          ref={field => {
            own.current = field;
            if (field) tellKind(field, isSecretField(props));
            return pass(field, ref);
          }}
          secureTextEntry={secureTextEntry && !isShown}
          onChangeText={write}
          aria-label={label}
          accessibilityHint={message ?? hint}
          {...{ 'aria-invalid': Boolean(message), 'aria-describedby': message || hint ? id : undefined }}
          onFocus={event => {
            setFocused(true);
            input.onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            setLeft(true);
            input.onBlur?.(event);
          }}
          style={[text.body, styles.value, input.multiline && styles.letter, isShort && styles.note]}
        />
        {secureTextEntry ? (
          <Pressable
            role="button"
            aria-label={`${isShown ? words.hide : words.show}: ${label}`}
            onPress={reveal}
            style={styles.toggle}
          >
            <AppText variant="smallBold" color={colors.hyperlinkPrimary}>
              {isShown ? words.hide : words.show}
            </AppText>
          </Pressable>
        ) : null}
        {end}
      </View>
      <ErrorMessage id={id} of={own}>
        {message}
      </ErrorMessage>
      {hint && !message ? (
        <AppText id={id} variant="note">
          {hint}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The value stands close under its label, and yet all of the touch area is the field's.
  label: { marginBottom: -10 },
  line: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, marginBottom: 6 },
  strong: { borderBottomWidth: 2, marginBottom: 5 },
  value: {
    flex: 1,
    minWidth: 0,
    minHeight: touchSize,
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // Longer texts are written on a sheet, not on a line.
  sheet: {
    marginTop: 14,
    paddingHorizontal: 12,
    borderWidth: 1,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  letter: { minHeight: 130, paddingVertical: 10, textAlignVertical: 'top' },
  note: { minHeight: 80 },
  toggle: { minWidth: touchSize, minHeight: touchSize, alignItems: 'flex-end', justifyContent: 'center' },
});
