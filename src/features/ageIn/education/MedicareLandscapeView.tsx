/*
 * Draws the side menu of the planning center and reports the entry that was pressed. The parent
 * owns the selected section, while this component keeps which group is unfolded, so the two can
 * differ: a group can be folded up while its own page is shown. Entries are filtered by the open
 * group before they are drawn.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressableLink } from '@/components/buttons/PressableLink';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { unfolding } from '@/native/device/unfolding';
import { sendEvent } from '@/services/analytics';
import type { SectionKey } from '@/texts/ageInEducation';
import { colors } from '@/themes/colors';
import { touchSize } from '@/themes/metrics';
import { GROUPS, groupOf, type SectionGroup } from './sections';

interface MedicareLandscapeViewProps {
  /** The sections that this member can open. */
  sections: readonly SectionKey[];
  selected: SectionKey | undefined;
  callback: (section: { label: string; value: SectionKey }) => void;
}

const isGroup = (section: SectionKey): section is SectionGroup => section in GROUPS;

/** The list of all sections next to the current one, for tablets in landscape. Only one group is open at a time. */
export function MedicareLandscapeView({ sections, selected, callback }: MedicareLandscapeViewProps) {
  const texts = useTexts('ageInData');
  // The selected section sets the open group for the first render only. Later changes come from
  // presses in this menu.
  const [open, setOpen] = useState(selected && groupOf(selected));
  const choose = (value: SectionKey) => {
    const label = texts[value];
    // Pressing the heading of the open group folds it up, yet still selects its page through the
    // callback. A section outside the groups closes whatever is open, and one inside a group
    // leaves it as it is.
    if (isGroup(value)) setOpen(open === value ? undefined : value);
    else if (!groupOf(value)) setOpen(undefined);
    callback({ label, value });
    sendEvent('link_click', { link_text: label, link_type: 'menu list' });
  };
  // A section is also shown if its group has no heading here, because it couldn't be opened otherwise.
  const isInSight = (section: SectionKey) => {
    // A heading counts as a member of its own group, so it's tested with `isGroup` first, or it
    // would vanish when folded up.
    const group = groupOf(section);
    return isGroup(section) || !group || group === open || !sections.includes(group);
  };
  return (
    <ScrollView role="navigation" aria-label={texts.chooseSection} style={styles.menu}>
      {sections.filter(isInSight).map(section => {
        const isSelected = section === selected;
        const isInner = !isGroup(section) && groupOf(section) !== undefined;
        // The explicit `onPress` comes after the spread, so it wins over one in there. The bar is
        // drawn for unselected entries too, just without a colour, so labels don't shift when the
        // selection moves.
        return (
          <PressableLink
            key={section}
            {...{ 'aria-current': isSelected ? 'page' : undefined }}
            {...(isGroup(section) ? unfolding(open === section, () => choose(section)) : null)}
            onPress={() => choose(section)}
            style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
          >
            <View style={[styles.bar, isSelected && styles.selected]} />
            <AppText variant={isInner ? 'body' : 'bodyBold'} style={[styles.label, isInner && styles.inner]}>
              {texts[section]}
            </AppText>
          </PressableLink>
        );
      })}
    </ScrollView>
  );
}

/**
 * Without `flexGrow: 0` the scroll view would take up free width in the page's row. Inner entries
 * are indented by 15 more than the others, 32 instead of 17.
 */
const styles = StyleSheet.create({
  menu: {
    flexGrow: 0,
    width: 280,
    paddingTop: 15,
    borderRightWidth: 1,
    borderRightColor: colors.borderPrimary,
    backgroundColor: colors.backgroundPrimary,
  },
  entry: { flexDirection: 'row', alignItems: 'center', minHeight: touchSize, paddingRight: 15 },
  pressed: { opacity: 0.5 },
  bar: { alignSelf: 'stretch', width: 3, marginVertical: 9 },
  selected: { backgroundColor: '#02BAC9' },
  label: { flex: 1, paddingLeft: 17, paddingVertical: 8 },
  inner: { paddingLeft: 32 },
});
