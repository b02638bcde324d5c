import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Chips } from '@/components/lists/filter/Chips';
import { type FilterChoices, type FilterSource, noChoices } from '@/components/lists/filter/choices';
import { Filter } from '@/components/lists/filter/Filter';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { sendEvent } from '@/services/analytics';
import { isPellar } from '@/themes/brand';
import { useCareTexts } from '../useCareTexts';
import type { useChecklistEvents } from './useChecklistEvents';

interface ChecklistToolsProps {
  sections: readonly FilterSource[];
  choices: FilterChoices;
  chips: readonly { label: string; rest: FilterChoices }[];
  onChoose: (choices: FilterChoices) => void;
  tell: ReturnType<typeof useChecklistEvents>;
}

const count = (action: string, label: string) => sendEvent('Care Checklist Page', action, label);

/** The checklist's filters, with the active ones. */
export function ChecklistTools({ sections, choices, chips, onChoose, tell }: ChecklistToolsProps) {
  const texts = useCareTexts();
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    tell('Filters');
    count('Filter Scenario', 'user has clicked Filter Button');
    setOpen(true);
  };
  const clear = () => {
    tell(isPellar ? 'Filter_Reset' : 'Filter_Clear');
    count('Filter Scenario', 'user has clicked Clear Button');
    setOpen(false);
    onChoose(noChoices);
  };
  const apply = (next: FilterChoices) => {
    if (isPellar && next.chosen.status?.length) tell('Filter_Status');
    setOpen(false);
    onChoose(next);
  };
  const takeOff = ({ rest }: { rest: FilterChoices }) => {
    count('Selected Filter value Scenario', 'user has deleted selected checkbox value');
    apply(rest);
  };
  return (
    <View style={styles.tools}>
      <View style={styles.chips}>
        <Chips items={chips} onClose={takeOff}>
          <FilterButton title={texts.filter} onPress={open} />
        </Chips>
      </View>
      {chips.length ? <AppButton kind="smallLink" title={texts.clear} onPress={clear} /> : null}
      {isOpen ? (
        <Filter
          title={texts.filter}
          sections={sections}
          choices={choices}
          onPress={() => count('Filter Scenario', 'user has selected checkbox value')}
          onApply={apply}
          onClear={clear}
          onDismiss={() => setOpen(false)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  chips: { flex: 1 },
});
