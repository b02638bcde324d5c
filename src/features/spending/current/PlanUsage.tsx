import { StackActions } from '@react-navigation/native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { AmountsPage } from '../AmountsPage';
import { LimitCards } from '../limits/LimitCards';
import { PlanVisits } from '../limits/PlanVisits';
import { PlanYear } from '../PlanYear';
import { useAmounts } from '../useAmounts';

/** The page with spending over time belongs to another generation, so it opens on top of this one. */
const openByMonth = () =>
  NavigationService.dispatch(
    StackActions.push('deductibles', { originalKey: 'planBreakdown', screen: '/planBreakdown' }),
  );

/** With two people, the family's total isn't offered, because the members' own amounts are enough. */
const FAMILY_FROM = 3;

/** How much of the plan's limits is used. */
export default function PlanUsage() {
  const texts = useTexts('deductibles');
  const shown = useAmounts({ familyFrom: FAMILY_FROM });
  const { answer, amounts, whose } = shown;
  return (
    <>
      <AppHeader title="planUsage" hideMenu />
      <AmountsPage
        shown={shown}
        footer={
          <RowCard>
            <LinkRow title={texts.byMonth} note={texts.byMonthNote} onPress={openByMonth} />
            <LinkRow title={texts.viewClaims} onPress={() => NavigationService.navigate('claims')} />
            <LinkRow
              title={texts.planDocuments}
              onPress={() => NavigationService.navigate('documentsAndForms')}
            />
          </RowCard>
        }
      >
        <LimitCards amounts={amounts} />
        <PlanYear shown={shown} />
        <PlanVisits
          visits={answer?.planVisits ?? []}
          name={whose.people.length > 1 && !whose.isFamily ? whose.person?.value : undefined}
        />
      </AmountsPage>
    </>
  );
}
