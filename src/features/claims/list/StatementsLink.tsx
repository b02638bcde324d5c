import { RowCard } from '@/components/Card';
import { LinkRow } from '@/components/LinkRow';
import { NavigationService } from '@/navigation/NavigationService';
import { useTexts } from '@/session/texts';

/** The way to the letters that tell what the plan has paid. */
export function StatementsLink() {
  const { healthStatements, healthStatementsNote } = useTexts('claims');
  return (
    <RowCard>
      <LinkRow
        title={healthStatements}
        note={healthStatementsNote}
        onPress={() => NavigationService.open('healthStatements')}
      />
    </RowCard>
  );
}
