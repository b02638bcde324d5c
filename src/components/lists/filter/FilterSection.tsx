/*
 * Draws one filter criterion as a folding panel of checkboxes, chips or radio buttons. The choices
 * belong to the caller: a press only reports a position, and the result comes back through
 * `options`. The component itself remembers whether the panel is open and whether all options are
 * visible. Both are worked out from the props on the first render, and later changes of the props
 * don't reset them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { AppButton } from '../../buttons/AppButton';
import { CollapsiblePanel } from '../../cards/CollapsiblePanel';
import { CheckBox } from '../../form/CheckBox';
import { RadioButtons } from '../../form/RadioButtons';
import { AppText } from '../../text/AppText';
import { useWords } from '../../text/useWords';
import { Chip } from './Chip';

interface FilterOption {
  label: string;
  isChosen: boolean;
  /** How many rows the list has for it. Undefined and 0 aren't shown. */
  count?: number;
}

export interface FilterSectionProps {
  title: string;
  options: readonly FilterOption[];
  /**
   * Gets the index in `options`. The visible options are a slice from the start, so their
   * positions are the same as in the full list; sorting or filtering them before drawing would
   * break this.
   */
  onPress: (position: number) => void;
  /** Use chips for short texts such as years, and radios if only one can apply. */
  face?: 'checks' | 'chips' | 'radios';
  /** How many options are visible before the member asks for more. Without it, a long list starts closed. */
  first?: number;
}

const named = ({ label, count }: FilterOption) => (count ? `${label} (${count})` : label);

/** One criterion to filter by. While closed, it shows what is chosen. */
export function FilterSection(props: FilterSectionProps) {
  const { title, options, onPress, face = 'checks', first = 6 } = props;
  const words = useWords();
  const chosen = options.filter(({ isChosen }) => isChosen);
  // Without choices or a `first` from the caller, 6 options start open and 7 start closed. It
  // tests `props.first`, because the local `first` already has its default.
  const [isOpen, setOpen] = useState(
    chosen.length > 0 || options.length <= first || props.first !== undefined,
  );
  // Starts as true if a chosen option lies beyond the first ones, which would otherwise be hidden:
  // with `first` 2 and the third option chosen, all are visible.
  const [showsAll, setShowsAll] = useState(options.slice(first).some(({ isChosen }) => isChosen));
  const shown = showsAll ? options : options.slice(0, first);
  // Comes after the hooks, which React needs to be called in the same order on each render, even
  // if the options arrive later.
  if (options.length === 0) return null;
  return (
    <CollapsiblePanel
      title={title}
      isOpen={isOpen}
      onToggle={setOpen}
      summary={
        isOpen || chosen.length === 0 ? null : (
          <AppText variant="note">{chosen.map(({ label }) => label).join(', ')}</AppText>
        )
      }
      style={styles.section}
    >
      {face === 'radios' ? (
        <RadioButtons
          label={title}
          options={shown.map((option, value) => ({ value, label: named(option) }))}
          selected={shown.findIndex(({ isChosen }) => isChosen)}
          onSelect={onPress}
        />
      ) : (
        <View style={face === 'chips' && styles.chips}>
          {shown.map((option, position) =>
            face === 'chips' ? (
              <Chip
                key={option.label}
                role="checkbox"
                title={named(option)}
                isChosen={option.isChosen}
                onPress={() => onPress(position)}
              />
            ) : (
              <CheckBox key={option.label} isChecked={option.isChosen} onChange={() => onPress(position)}>
                {named(option)}
              </CheckBox>
            ),
          )}
        </View>
      )}
      {shown.length < options.length ? (
        <AppButton
          kind="smallLink"
          title={words.viewMore}
          onPress={() => setShowsAll(true)}
          style={styles.more}
        />
      ) : null}
    </CollapsiblePanel>
  );
}

const styles = StyleSheet.create({
  section: { borderTopWidth: 1, borderTopColor: colors.listSeparatorPrimary },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  more: { alignSelf: 'flex-start' },
});
