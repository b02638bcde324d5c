import type { ReactNode } from 'react';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppText } from '@/components/text/AppText';

interface SectionProps {
  title: string;
  /** Read also while the section is closed. */
  summary?: string;
  startsOpen?: boolean;
  /** Given by whoever opens and closes it themselves. */
  isOpen?: boolean;
  onToggle?: (isOpen: boolean) => void;
  children: ReactNode;
}

/** A part of a provider's page that opens and closes. */
export function Section({ summary, children, ...panel }: SectionProps) {
  return (
    <RowCard>
      <CollapsiblePanel
        {...panel}
        summary={summary ? <AppText variant="note">{summary}</AppText> : undefined}
      >
        {children}
      </CollapsiblePanel>
    </RowCard>
  );
}
