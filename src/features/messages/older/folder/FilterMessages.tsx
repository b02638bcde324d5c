/*
 * Lets the member pick a folder and an order in a panel. Both choices are held in local state,
 * which starts from the caller's values, and they reach the caller together through
 * `selectedFilter` when the panel applies them.
 */
import { useState } from 'react';
import { RadioButtons } from '@/components/form/RadioButtons';
import { FilterPanel } from '@/components/lists/filter/FilterPanel';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { Folder, Order } from './useThreads';

interface FilterMessagesProps {
  folder: Folder;
  order: Order;
  selectedFilter: (folder: Folder, order: Order) => void;
  dismissFilterMessages: () => void;
}

/** Chooses the folder and its order. Nothing changes until the member applies it. */
export function FilterMessages({ selectedFilter, dismissFilterMessages, ...held }: FilterMessagesProps) {
  const texts = useTexts('messageCenter');
  // The props only set the starting values, so a later change of them does not alter a panel that
  // is already mounted.
  const [folder, setFolder] = useState(held.folder);
  const [order, setOrder] = useState(held.order);
  return (
    <FilterPanel
      title={texts.filterSort}
      sections={[]}
      sort={{
        title: texts.messages,
        choices: [
          { value: 'Date', label: texts.dates },
          { value: 'Topic', label: texts.topics },
        ],
        selected: order,
        // Narrows the panel's value to an `Order`: anything other than 'Topic' counts as 'Date'.
        onSelect: value => setOrder(value === 'Topic' ? 'Topic' : 'Date'),
      }}
      onApply={() => selectedFilter(folder, order)}
      onClear={() => {
        // Resets the local choices alone; the caller still gets them through `onApply`.
        setFolder('Inbox');
        setOrder('Date');
      }}
      onDismiss={dismissFilterMessages}
    >
      <RadioButtons
        title={texts.mail}
        options={[
          { value: 'Inbox', label: texts.inbox },
          { value: 'Sent', label: texts.sent },
        ]}
        selected={folder}
        onSelect={setFolder}
      />
      <AppText variant="note">{texts.selectAll}</AppText>
    </FilterPanel>
  );
}
