/*
 * Draws a group of options of which one can be chosen, with an optional question above and an
 * error below. The parent owns the choice: a press only calls `onSelect`, and the mark moves when
 * `selected` comes back changed. One option at a time is the stop for the keyboard, and the same
 * one holds the ref that the opened-field hook and the error message use.
 */
import { type ReactNode, useId, useRef } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { keyStop } from '@/native/input/keyStop';
import { colors } from '@/themes/colors';
import { AppText } from '../text/AppText';
import { useHasLargeText } from '../text/useHasLargeText';
import { ChoiceMark } from './ChoiceMark';
import { ErrorMessage } from './ErrorMessage';
import { tiedTo } from './tiedTo';
import { useOpenedField } from './useOpenedField';

interface Choice<Value> {
  value: Value;
  label: string;
  note?: string;
}

interface RadioButtonsProps<Value> {
  /** The question. */
  title?: string;
  /** What a screen reader calls the group if the question is elsewhere. */
  label?: string;
  options: readonly Choice<Value>[];
  /**
   * Compared strictly with each option's value. False can therefore be an answer, while null and
   * undefined leave all options open unless one has that value.
   */
  selected: Value | null | undefined;
  onSelect: (value: Value, position: number) => void;
  /** Large text gets one option per line. */
  columns?: number;
  /** Drawn below an option, such as an amount to enter. */
  contentUnder?: (value: Value) => ReactNode;
  /** Disables all but the chosen option. */
  locked?: boolean;
  /** Draws a box around each option and what is below it. */
  boxed?: boolean;
  error?: string;
}

/** One of several options. */
export function RadioButtons<Value extends string | number | boolean>(props: RadioButtonsProps<Value>) {
  const { title, options, selected, onSelect, columns = 1, contentUnder, locked, boxed, error } = props;
  const id = useId();
  const errorId = useId();
  // Holds the chosen option, or the first one while nothing is chosen.
  const first = useRef<ViewInstance>(null);
  useOpenedField(first);
  const isLarge = useHasLargeText();
  // For the options a, b and c, the choice b gives 1. Without a match, `findIndex` gives -1, which
  // becomes 0, so that the group can still be reached by keyboard.
  const stop = Math.max(
    0,
    options.findIndex(({ value }) => value === selected),
  );
  // The group refers to the title by id only if there is one, since the text with that id isn't
  // drawn otherwise.
  return (
    <View
      role="radiogroup"
      aria-label={props.label}
      aria-labelledby={title ? id : undefined}
      {...tiedTo(errorId, error)}
    >
      {title ? (
        <AppText id={id} variant="bodyBold">
          {title}
        </AppText>
      ) : null}
      <View style={styles.options}>
        {options.map(({ value, label, note }, position) => {
          // With `locked` and no chosen option, this is false throughout, and the whole group is
          // disabled.
          const isChosen = value === selected;
          // Two columns give each option 50% of the width, and large text gives 100%. The key is
          // the value as text, so 1 and '1' can't both be options. `contentUnder` is called for
          // every option, not just the chosen one, and its result stays outside the `Pressable`,
          // so pressing it doesn't choose the option.
          return (
            <View
              key={String(value)}
              style={[
                { width: `${100 / (isLarge ? 1 : columns)}%` },
                boxed && styles.box,
                boxed && isChosen && styles.chosen,
              ]}
            >
              <Pressable
                ref={position === stop ? first : undefined}
                role="radio"
                aria-checked={isChosen}
                disabled={locked && !isChosen}
                onPress={() => onSelect(value, position)}
                style={styles.option}
                {...keyStop(position === stop)}
              >
                <ChoiceMark shape="round" isChosen={isChosen} hasError={Boolean(error)} />
                <View style={styles.texts}>
                  <AppText>{label}</AppText>
                  {note ? <AppText variant="note">{note}</AppText> : null}
                </View>
              </Pressable>
              {contentUnder?.(value)}
            </View>
          );
        })}
      </View>
      <ErrorMessage id={errorId} of={first}>
        {error}
      </ErrorMessage>
    </View>
  );
}

/**
 * The options have no gap between them: their widths already add up to the full line, and any gap
 * would push the last one onto the next.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap' },
  option: { flexDirection: 'row', gap: 12, minHeight: 44, paddingVertical: 10, paddingRight: 10 },
  texts: { flex: 1 },
  box: {
    marginTop: 10,
    paddingHorizontal: 15,
    paddingVertical: 5,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  // An outline takes no space, so nothing moves when the choice changes.
  chosen: { borderColor: colors.core3Standard, outlineWidth: 1, outlineColor: colors.core3Standard },
});
