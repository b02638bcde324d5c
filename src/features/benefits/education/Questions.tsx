import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { usePanels } from '@/components/cards/usePanels';
import { AppText } from '@/components/text/AppText';
import { explained } from './explained';

interface QuestionsProps {
  title: string;
  questions: string;
  /** Told which answer the member opens or closes. */
  onTurn: (position: number, opens: boolean) => void;
}

/** Questions whose answers open one at a time. */
export function Questions({ title, questions, onTurn }: QuestionsProps) {
  const entries = explained(questions);
  const panel = usePanels([...entries.keys()], { oneAtATime: true });
  if (!entries.length) return null;
  return (
    <>
      <SectionHeading title={title} />
      <RowCard>
        {entries.map((entry, position) => {
          const { isOpen, onToggle } = panel(position);
          const toggle = () => {
            onTurn(position, !isOpen);
            onToggle();
          };
          return (
            <CollapsiblePanel key={entry.title} title={entry.title} isOpen={isOpen} onToggle={toggle}>
              <AppText>{entry.text}</AppText>
            </CollapsiblePanel>
          );
        })}
      </RowCard>
    </>
  );
}
