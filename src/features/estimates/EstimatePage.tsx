import type { ComponentProps } from 'react';
import { StepPage } from '@/components/form/StepPage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { FinePrint } from './FinePrint';

interface EstimatePageProps
  extends Omit<ComponentProps<typeof StepPage>, 'header' | 'count' | 'progress' | 'task'> {
  /** Left out by the steps on the way to a price, which the header counts. */
  header?: string;
  step?: 1 | 2 | 3 | 4 | 5;
  /** How many steps there are, once the member has said what they want a price for. */
  count?: 3 | 5;
  subtitle?: string;
}

/** The longest way: how long theirs is depends on what the member wants a price for. */
const MOST_STEPS = 5;

/** A page on the way to the price of a treatment or about it, with what to know about prices at the end. */
export function EstimatePage({ header, step, count, subtitle, note, children, ...page }: EstimatePageProps) {
  const texts = useTexts('providerSearch');
  const { costEstimate } = useTexts('careTeam');
  const name = step
    ? fill(texts[`progBarStepTitle${step}`], { count: count ?? '' })
    : texts.costEstimateTitle;
  return (
    <StepPage
      header={header ?? name}
      step={step}
      count={count ?? MOST_STEPS}
      task={step && costEstimate}
      {...page}
    >
      {subtitle ? <AppText variant="bodyBold">{subtitle}</AppText> : null}
      {note ? <AppText>{note}</AppText> : null}
      {children}
      <FinePrint />
    </StepPage>
  );
}
