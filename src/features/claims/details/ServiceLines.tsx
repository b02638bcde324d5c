import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { usePanels } from '@/components/cards/usePanels';
import { type Fact, Facts } from '@/components/text/Facts';
import { useTexts } from '@/member/texts';
import { type CountedEvent, sendEvent } from '@/services/analytics';

export interface ServiceLine {
  title: string;
  facts: readonly Fact[];
}

interface ServiceLinesProps {
  lines: readonly ServiceLine[];
  startsOpen?: boolean;
  /** Counted when the member opens or closes a service. */
  event?: CountedEvent;
}

/** The services on which the plan has decided. A double tap opens or closes all of them. */
export function ServiceLines({ lines, startsOpen = false, event }: ServiceLinesProps) {
  const { unnamedService } = useTexts('claims');
  const panel = usePanels([...lines.keys()], { open: startsOpen ? [0] : [], doubleTap: 200 });
  return (
    <RowCard>
      {lines.map(({ title, facts }, position) => {
        const { isOpen, onToggle } = panel(position);
        const toggle = () => {
          if (event) sendEvent(...event);
          onToggle();
        };
        return (
          <CollapsiblePanel
            // biome-ignore lint/suspicious/noArrayIndexKey: services have no other name than their place
            key={position}
            title={`${position + 1}. ${title || unnamedService}`}
            isOpen={isOpen}
            onToggle={toggle}
          >
            <Facts facts={facts} />
          </CollapsiblePanel>
        );
      })}
    </RowCard>
  );
}
