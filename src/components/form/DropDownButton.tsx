/*
 * Draws a button that shows the current choice and opens a list to change it. The parent owns the
 * choice: `selected` comes in and is looked up among the entries, and a new choice goes out
 * through `onSelect`. The only state kept here is whether the list is open. The list reports a
 * position, which is turned back into the parent's entry. One ref to the button serves both the
 * opened-field hook and the error message.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useId, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { unfolding } from '@/native/device/unfolding';
import { saidByLabel } from '@/native/speech/saidByLabel';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { Bubbles } from '../buttons/Bubbles';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { DropDownList } from './DropDownList';
import { ErrorMessage } from './ErrorMessage';
import { tiedTo } from './tiedTo';
import { useOpenedField } from './useOpenedField';

interface DropDownEntry {
  label: string;
  value?: string | number | null;
}

/**
 * `Entry` is the parent's own type, so `onSelect` hands back its entries with any further fields
 * they have.
 */
interface DropDownButtonProps<Entry extends DropDownEntry> {
  /** The name of the choice: above a `field`, and in the list. */
  title: string;
  entries: readonly Entry[];
  /** The label or the value of the chosen entry. */
  selected?: string | number | null;
  onSelect: (entry: Entry, position: number) => void;
  placeholder?: string;
  /** Use `field` in forms, `box` above the content that it controls, `inset` at the end of another field. */
  face?: 'field' | 'box' | 'inset';
  /** A `box` then shows its title before the choice. */
  showsTitle?: boolean;
  /**
   * Replaces the arrow only. The button can still be pressed unless it is also `disabled`.
   */
  busy?: boolean;
  disabled?: boolean;
  error?: string;
  /** What a screen reader says before the chosen entry, instead of the title. */
  label?: string;
  /**
   * Gives way to `error`, which is then read in its place.
   */
  hint?: string;
}

/** One of many options, chosen from a list that opens. */
export function DropDownButton<Entry extends DropDownEntry>(props: DropDownButtonProps<Entry>) {
  const { title, entries, selected, onSelect, placeholder = '', face = 'field', error } = props;
  const [isOpen, setOpen] = useState(false);
  const id = useId();
  const errorId = useId();
  const own = useRef<ViewInstance>(null);
  useOpenedField(own);
  // With the entry { label: 'Texas', value: 'TX' }, both 'Texas' and 'TX' find it. The comparison
  // is strict, so 5 doesn't find '5', and the first match wins. Null and undefined mean no choice
  // and give -1, even if an entry has the value null; 0 and an empty string are looked up like any
  // other value.
  const chosen = entries.findIndex(
    ({ label, value }) => selected != null && [label, value].includes(selected),
  );
  // Nothing is at index -1, so the placeholder appears when there is no match.
  const shown = entries[chosen]?.label ?? placeholder;
  const isField = face === 'field';

  // Choosing the current entry again also calls `onSelect`, so the parent must accept the same
  // value twice.
  const choose = (position: number) => {
    const entry = entries[position];
    setOpen(false);
    if (entry) onSelect(entry, position);
  };
  // The title “State” with “Texas” chosen is spoken as “State, Texas”; a `label` gets no comma. A
  // disabled button also passes no action to `unfolding`, because that would be a second way to
  // open the list. The list is mounted only while open, so `aria-controls` names it only then.
  return (
    <View style={styles.whole}>
      {isField ? (
        <AppText variant="note" color={error && colors.labelFieldError} aria-hidden style={styles.title}>
          {title}
        </AppText>
      ) : null}
      <Pressable
        ref={own}
        role="combobox"
        {...unfolding(isOpen, props.disabled ? undefined : () => setOpen(true))}
        {...{ 'aria-haspopup': 'dialog', 'aria-controls': isOpen ? id : undefined }}
        {...tiedTo(errorId, error)}
        aria-label={`${props.label ?? `${title},`} ${shown}`}
        accessibilityHint={error ?? props.hint}
        disabled={props.disabled}
        onPress={() => setOpen(true)}
        style={[face === 'box' && styles.aroundBox, props.disabled && styles.faded]}
      >
        <View style={[styles[face], error ? styles.wrong : null]}>
          {props.showsTitle ? (
            <AppText variant="note" {...saidByLabel}>
              {title}
            </AppText>
          ) : null}
          <AppText
            variant={isField ? 'body' : 'small'}
            style={isField ? styles.value : styles.shrinking}
            {...saidByLabel}
          >
            {shown}
          </AppText>
          {props.busy ? <Bubbles size={16} /> : <Icon of={ChevronDown} size={16} />}
        </View>
      </Pressable>
      <ErrorMessage id={errorId} of={own}>
        {error}
      </ErrorMessage>
      {isOpen ? (
        <DropDownList
          id={id}
          title={title}
          entries={entries}
          chosen={chosen}
          onChoose={choose}
          onDismiss={() => setOpen(false)}
        />
      ) : null}
    </View>
  );
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 };

/**
 * The keys `field`, `box` and `inset` must match the values of `face`, which selects them. In a
 * field, `wrong` keeps the height: 2 of border and 5 of margin instead of 1 and 6.
 */
const styles = StyleSheet.create({
  whole: { maxWidth: '100%' },
  title: { marginBottom: -10 },
  field: {
    ...row,
    minHeight: touchSize,
    // Keeps two lines clear of the title.
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.formInputBorderPrimary,
    marginBottom: 6,
  },
  /** As high as the chips next to it, and as easy to press. */
  aroundBox: { alignSelf: 'flex-start', maxWidth: '100%', minHeight: touchSize, paddingVertical: 4 },
  box: {
    ...row,
    minHeight: 36,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderWidth: 1,
    borderColor: colors.neutral600,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  inset: {
    ...row,
    minHeight: touchSize,
    paddingHorizontal: 12,
    borderLeftWidth: 1,
    borderLeftColor: colors.borderPrimary,
  },
  value: { flex: 1 },
  shrinking: { flexShrink: 1 },
  wrong: { borderBottomWidth: 2, borderBottomColor: colors.formInputErrorBorderPrimary, marginBottom: 5 },
  faded: { opacity: 0.5 },
});
