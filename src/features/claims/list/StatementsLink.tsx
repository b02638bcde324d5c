import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

/** The way to the letters that tell what the plan has paid. */
export function StatementsLink() {
  const { healthStatements, healthStatementsNote } = useTexts('claims');
  return (
    <RowCard>
      <LinkRow
        title={healthStatements}
        note={healthStatementsNote}
        onPress={() => NavigationService.navigate('healthStatements')}
      />
    </RowCard>
  );
}
