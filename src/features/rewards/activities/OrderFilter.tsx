import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { noChoices } from '@/components/lists/filter/choices';
import { Filter } from '@/components/lists/filter/Filter';
import { FilterButton } from '@/components/lists/filter/FilterButton';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { ORDERS, SUGGESTED } from './orders';

const count = (button: string) =>
  sendEvent('Reward Activities Page', 'Filter Scenario', `user has clicked ${button} Button`);

interface OrderFilterProps {
  order: string;
  onChoose: (order: string) => void;
}

/** Chooses the order of the activities, for older plans. */
export function OrderFilter({ order, onChoose }: OrderFilterProps) {
  const texts = useTexts('rewards');
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <View style={styles.button}>
        <FilterButton title={texts.sortBy} onPress={() => setOpen(true)} />
      </View>
      {isOpen ? (
        <Filter
          title={texts.actvityTitle}
          sections={[]}
          sortChoices={ORDERS.map(({ value, text }) => ({ value, label: texts[text] }))}
          choices={{ ...noChoices, sort: order }}
          onApply={({ sort = SUGGESTED }) => {
            count('Apply');
            setOpen(false);
            onChoose(sort);
          }}
          onClear={() => count('Clear')}
          onDismiss={() => setOpen(false)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start' } });
