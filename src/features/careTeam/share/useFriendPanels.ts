import { usePanels } from '@/components/cards/usePanels';
import { countSection } from './friendEvents';

/** The collapsible sections about a person. A double tap opens or closes both. */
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
