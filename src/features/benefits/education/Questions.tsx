import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { usePanels } from '@/components/cards/usePanels';
import { AppText } from '@/components/text/AppText';
import type { Explained } from '@/texts/education';

interface QuestionsProps {
  title: string;
  questions: readonly Explained[];
  /** Called when the member opens or closes an answer. */
  onTurn: (position: number, opens: boolean) => void;
}

/** Questions with collapsible answers, one of which is open at a time. */
export function Questions({ title, questions, onTurn }: QuestionsProps) {
  const panel = usePanels([...questions.keys()], { oneAtATime: true });
  if (!questions.length) return null;
  return (
    <>
      <SectionHeading title={title} />
      <RowCard>
        {questions.map((entry, position) => {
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
