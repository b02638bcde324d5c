/*
 * Connects a growing list with panels that share one state, and leaves the look of a card to
 * `renderCard`. Items need no id, because their position serves as the list's key and as the
 * panel's.
 */
import type { ReactElement } from 'react';
import { usePanels } from '@/components/cards/usePanels';
import { GrowingList } from '@/components/lists/GrowingList';
import { useChatText } from '../../conversation/chatTexts';
import { listed } from '../../conversation/listed';

/**
 * Used for the first batch and for each further one.
 */
const STEP = 5;

interface Panel {
  isOpen: boolean;
  onToggle: () => void;
}

interface ChatCardListProps<Item> {
  items: readonly Item[] | null | undefined;
  renderCard: (item: Item, panel: Panel) => ReactElement;
}

/** Collapsible cards, of which one is open at a time. A button shows five more. */
export function ChatCardList<Item>({ items, renderCard }: ChatCardListProps<Item>) {
  const text = useChatText();
  const cards = listed(items);
  // The panel keys are positions, so `renderRow` must ask for a panel with the same number.
  const panel = usePanels([...cards.keys()], { oneAtATime: true });
  return (
    <GrowingList
      items={cards}
      first={STEP}
      step={STEP}
      moreTitle={text('label_loadMore')}
      keyOf={(_item, position) => String(position)}
      renderRow={(item, position) => renderCard(item, panel(position))}
    />
  );
}
