import { AppText } from '@/components/AppText';
import { RowCard } from '@/components/Card';
import { CollapsiblePanel } from '@/components/CollapsiblePanel';
import { SectionHeading } from '@/components/SectionHeading';
import { usePanels } from '@/components/usePanels';
import { explained } from './explained';

interface QuestionsProps {
  title: string;
  questions: string;
  /** Counts the question that the member wants answered. */
  onOpen: (event: string) => void;
}

/** Questions whose answers open one at a time. */
export function Questions({ title, questions, onOpen }: QuestionsProps) {
  const entries = explained(questions);
  const panel = usePanels([...entries.keys()], { oneAtATime: true });
  return (
    <>
      <SectionHeading title={title} />
      <RowCard>
        {entries.map((entry, position) => {
          const { isOpen, onToggle } = panel(position);
          const toggle = () => {
            if (!isOpen) onOpen(`QUESTION_${position + 1}`);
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
