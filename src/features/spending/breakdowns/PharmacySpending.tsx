/*
 * Shows texts about medicines, one page per tab, each page made of panels that fold. The pages
 * come from the member's texts by kind of plan, so nothing is requested here.
 */
import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { Tabs } from '@/components/cards/Tabs';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';

/** How medicines count toward the plan's limits, and how to pay less for them. */
export default function PharmacySpending() {
  const { pharmacySpending, pharmacyPages } = useTexts('deductibles');
  const pages = pharmacyPages[useSelector(getPlanKind)];
  // The position is kept as a number, while Tabs compares string keys, hence the conversions
  // below. It is also the key of the RowCard: a new tab builds new panels, so the first one starts
  // open again instead of keeping the folds of the previous page.
  const [chosen, choose] = useKeptState('page', 0);
  // Undefined if the plan has no page at this position; the heading and panels are then empty.
  const page = pages[chosen];
  return (
    <>
      <AppHeader text={pharmacySpending} />
      <Screen>
        <Tabs
          items={pages.map(({ label }, position) => ({ key: `${position}`, title: label }))}
          selected={`${chosen}`}
          onSelect={(_key, position) => choose(position)}
        />
        <AppText variant="heading">{page?.label}</AppText>
        <RowCard key={chosen}>
          {page?.sections.map(({ title, text }, position) => (
            <CollapsiblePanel key={title} title={title} startsOpen={position === 0}>
              <AppText>{text}</AppText>
            </CollapsiblePanel>
          ))}
        </RowCard>
      </Screen>
    </>
  );
}
