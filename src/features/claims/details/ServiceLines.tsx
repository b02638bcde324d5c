import { RowCard } from '@/components/Card';
import { CollapsiblePanel } from '@/components/CollapsiblePanel';
import { usePanels } from '@/components/usePanels';
import { type Fact, Facts } from './Facts';

export interface ServiceLine {
  title: string;
  facts: readonly Fact[];
}

interface ServiceLinesProps {
  lines: readonly ServiceLine[];
  startsOpen?: boolean;
}

/** The services that the plan has decided on. A double tap opens or closes them all. */
export function ServiceLines({ lines, startsOpen = false }: ServiceLinesProps) {
  const panel = usePanels([...lines.keys()], { open: startsOpen ? [0] : [], doubleTapForAll: true });
  return (
    <RowCard>
      {lines.map(({ title, facts }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: services have no other name than their place
        <CollapsiblePanel key={position} title={`${position + 1}. ${title}`} {...panel(position)}>
          <Facts facts={facts} />
        </CollapsiblePanel>
      ))}
    </RowCard>
  );
}
