import { usePanels } from '@/components/cards/usePanels';
import { countSection } from './friendEvents';

/** The sections about one person. A double tap turns both of them over. */
export function useFriendPanels() {
  const panel = usePanels(['person', 'access'] as const, { doubleTap: 200 });
  return (section: 'person' | 'access') => {
    const { isOpen, onToggle } = panel(section);
    return {
      isOpen,
      onToggle: () => {
        countSection();
        onToggle();
      },
    };
  };
}
