import { type ReactNode, type Ref, useId, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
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
  ref?: Ref<TextInputInstance>;
  /** Above the value. Screen readers use it as the name of the field. */
  label: string;
  /** Below the field: how to correct the value. */
  error?: string;
  /** Below the field while there is no error. */
  hint?: string;
  /** Something that nobody else may ever read, so the device never stores it. */
  isSecret?: boolean;
  /** Makes the field check its own value. */
  type?: ValidationType;
  /** Formats the text while it is typed. Changes in the middle of the text are left alone. */
  mask?: Mask;
  /** A multi-line field for a sentence or two. */
  isShort?: boolean;
  /** At the end of the line: something else that helps to fill in the field. */
  end?: ReactNode;
  /** Called when the member shows or hides a password. */
  onReveal?: (isShown: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

function isValidFor(type: ValidationType | undefined, value = '') {
  return type === undefined || ValidationRules.validateTypeRules(type, value)?.length === 0;
}

/** The field needs the ref itself, so this also passes it to the page's own. */
function pass(field: TextInputInstance | null, ref: Ref<TextInputInstance> | undefined) {
  if (typeof ref === 'function') return ref(field);
  if (ref) ref.current = field;
}

/** A text field. For names, phone numbers and the like, use `PersonField`. */
export function AppInput(props: AppInputProps) {
  const { label, error, hint, type, mask, end, style, isShort, secureTextEntry, onReveal, ...rest } = props;
  const { ref, isSecret: _isSecret, ...input } = rest;
  const words = useWords();
  const id = useId();
  const own = useRef<TextInputInstance>(null);
  useOpenedField(own);
  const returnKey = useReturnKey(own, input);
  const [isFocused, setFocused] = useState(false);
  const [isLeft, setLeft] = useState(false);
  const [isShown, setShown] = useState(false);

  // No error while somebody is still typing for the first time.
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
          {...input}
          // Browsers would store whole letters for their suggestions.
          autoComplete={input.multiline ? 'off' : input.autoComplete}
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
  // The value is close below its label, yet the whole touch area belongs to the field.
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
  // Longer texts get a box instead of a line.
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
