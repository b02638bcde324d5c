import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AnimateLoader } from '@/components/feedback/AnimateLoader';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { ComparedPlans } from './ComparedPlans';
import { PlanPrices } from './PlanPrices';
import { useComparison } from './useComparison';

/** Compares this year's plan with next year's. */
export default function PrebillComparision() {
  const texts = useTexts('prebill');
  const { state, plans, sections, retry } = useComparison();
  return (
    <>
      <AppHeader text={texts.comparePlans} hideMenu />
      <Screen>
        {state === 'loading' ? (
          <AnimateLoader showLabel label={texts.loading} />
        ) : (
          <PageState state={state} title={texts.noComparison} onRetry={retry}>
            <PlanPrices plans={plans} />
            <AppText variant="heading">{texts.inNetwork}</AppText>
            <RowCard>
              {sections.map(section => (
                <CollapsiblePanel key={section.text} title={section.text}>
                  <ComparedPlans section={section} />
                </CollapsiblePanel>
              ))}
            </RowCard>
            <AppText variant="note">{texts.outOfNetwork}</AppText>
          </PageState>
        )}
      </Screen>
    </>
  );
}
