/*
 * Draws a card with two rows that lead out of the claims. Both go through `NavigationService` and
 * not a navigation hook, so the card needs nothing from the list that shows it.
 */
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

/** Links from the claims to appeals and authorizations. */
export function DecisionLinks() {
  const { seeAppeals, seeAuthorizations } = useTexts('claims');
  return (
    <RowCard>
      <LinkRow title={seeAppeals} onPress={() => NavigationService.navigate('appeals')} />
      <LinkRow title={seeAuthorizations} onPress={() => NavigationService.navigate('authorizations')} />
    </RowCard>
  );
}
