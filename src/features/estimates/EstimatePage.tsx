import type { ComponentProps } from 'react';
import { StepPage } from '@/components/form/StepPage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { FinePrint } from './FinePrint';

interface EstimatePageProps
  extends Omit<ComponentProps<typeof StepPage>, 'header' | 'count' | 'progress' | 'task'> {
  /** Omitted for the steps that lead to a price, whose header shows the step's number. */
  header?: string;
  step?: 1 | 2 | 3 | 4 | 5;
  /** The number of steps, once it's known what the member wants a price for. */
  count?: 3 | 5;
  subtitle?: string;
}

/** The longest possible number of steps, which is used until the real one is known. */
const MOST_STEPS = 5;

/** A page that leads to the price of a treatment, or shows it. General notes about prices are at the end. */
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
