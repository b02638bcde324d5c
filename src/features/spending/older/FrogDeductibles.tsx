/*
 * Shows the limits of one person, or of the whole family, with a list for switching between them.
 * The choice in `useWhose` drives the rest: it goes into `useAccumulators` to get the amounts, and
 * its `isFamily` tells `DeductibleTabs` which rows to keep.
 */
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { UserList } from '@/components/form/UserList';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useAccumulators } from '../useAccumulators';
import { useWhose } from '../useWhose';
import { DeductibleTabs } from './DeductibleTabs';

/** The plan's limits on tabs, for one person at a time. */
export default function FrogDeductibles() {
  const texts = useTexts('deductibles');
  const whose = useWhose();
  const reading = useAccumulators(whose);
  // The list appears only if there is a choice to make. It hands back a position as well as a
  // person, and the position is what is kept, so `people` must stay in the same order.
  return (
    <>
      <AppHeader title="deductibleDetails" />
      <Screen>
        {whose.people.length > 1 ? (
          <UserList
            face="dropDown"
            people={whose.people}
            selected={whose.position}
            onSelect={(_person, position) => whose.choose(position)}
          />
        ) : null}
        <DeductibleTabs reading={reading} isFamily={whose.isFamily} />
        <RowCard>
          <LinkRow title={texts.viewClaims} onPress={() => NavigationService.navigate('claims')} />
          <LinkRow title={texts.viewBenefits} onPress={() => NavigationService.navigate('benefits')} />
        </RowCard>
      </Screen>
    </>
  );
}
