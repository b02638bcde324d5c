import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

/** Links to the letters that say what the plan has paid. */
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
