import type { ReactNode } from 'react';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppText } from '@/components/text/AppText';

interface SectionProps {
  title: string;
  /** Also visible while the section is closed. */
  summary?: string;
  startsOpen?: boolean;
  /** For callers that control the section themselves. */
  isOpen?: boolean;
  onToggle?: (isOpen: boolean) => void;
  children: ReactNode;
}

/** A collapsible section of a provider's page. */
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
