import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { type ReactNode, useId, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { Bubbles } from '../buttons/Bubbles';
import { Dialog } from '../feedback/Dialog';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { ChoiceMark } from './ChoiceMark';
import { ErrorMessage } from './ErrorMessage';

interface DropDownEntry {
  label: string;
  value?: string | number | null;
}

interface DropDownButtonProps<Entry extends DropDownEntry> {
  /** Names the choice: above a `field`, and in the list. */
  title: string;
  entries: readonly Entry[];
  /** The label or the value of the chosen entry. */
  selected?: string | number | null;
  onSelect: (entry: Entry, position: number) => void;
  placeholder?: string;
  /** A `field` stands in forms, a `box` above what it chooses for, an `inset` at the end of another field. */
  face?: 'field' | 'box' | 'inset';
  renderEntry?: (entry: Entry, position: number) => ReactNode;
  busy?: boolean;
  disabled?: boolean;
  error?: string;
  /** What a screen reader says before the chosen entry, instead of the title. */
  label?: string;
  hint?: string;
  style?: StyleProp<ViewStyle>;
}

/** One of many, chosen from a list that opens. */
export function DropDownButton<Entry extends DropDownEntry>(props: DropDownButtonProps<Entry>) {
  const { title, entries, selected, onSelect, placeholder = '', face = 'field', renderEntry, error } = props;
  const [isOpen, setOpen] = useState(false);
  const id = useId();
  const isChosen = ({ label, value }: Entry) => selected != null && [label, value].includes(selected);
  const shown = entries.find(isChosen)?.label ?? placeholder;
  const isField = face === 'field';

  return (
    <View style={[styles.whole, props.style]}>
      {isField ? (
        <AppText variant="note" color={error && colors.labelFieldError} aria-hidden style={styles.title}>
          {title}
        </AppText>
      ) : null}
      <Pressable
        role="combobox"
        aria-expanded={isOpen}
        {...{ 'aria-controls': id }}
        aria-label={`${props.label ?? `${title},`} ${shown}`}
        accessibilityHint={error ?? props.hint}
        disabled={props.disabled}
        onPress={() => setOpen(true)}
        style={[styles[face], error ? styles.wrong : null, props.disabled && styles.faded]}
      >
        <AppText variant={isField ? 'body' : 'small'} style={isField ? styles.value : styles.shrinking}>
          {shown}
        </AppText>
        {props.busy ? <Bubbles size={16} /> : <Icon of={ChevronDown} size={16} />}
      </Pressable>
      {error ? <ErrorMessage>{error}</ErrorMessage> : null}
      {isOpen ? (
        <Dialog title={title} place="bottom" closable onDismiss={() => setOpen(false)}>
          <View id={id} role="radiogroup">
            {entries.map((entry, position) => (
              <Pressable
                key={`${entry.value ?? ''} ${entry.label}`}
                role="radio"
                aria-checked={isChosen(entry)}
                onPress={() => {
                  setOpen(false);
                  onSelect(entry, position);
                }}
                style={styles.entry}
              >
                <ChoiceMark shape="round" isChosen={isChosen(entry)} />
                <View style={styles.value}>
                  {renderEntry ? renderEntry(entry, position) : <AppText>{entry.label}</AppText>}
                </View>
              </Pressable>
            ))}
          </View>
        </Dialog>
      ) : null}
    </View>
  );
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 };

const styles = StyleSheet.create({
  whole: { maxWidth: '100%' },
  title: { marginBottom: -10 },
  field: {
    ...row,
    minHeight: touchSize,
    // Two lines stay clear of the title.
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.formInputBorderPrimary,
    marginBottom: 6,
  },
  box: {
    ...row,
    alignSelf: 'flex-start',
    minHeight: touchSize,
    paddingHorizontal: 12,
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
  entry: {
    ...row,
    gap: 12,
    minHeight: 52,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.listSeparatorPrimary,
  },
});
