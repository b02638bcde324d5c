import type { ComponentProps } from 'react';
import { NotificationsAndDisclaimers } from '@/care/costs/NotificationsAndDisclaimers';
import { StepPage } from '@/components/form/StepPage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

const STEPS = [1, 2, 3] as const;

interface EstimatePageProps extends Omit<ComponentProps<typeof StepPage>, 'header' | 'count' | 'progress'> {
  /** Left out by the steps on the way to a price, which the header counts. */
  header?: string;
  step?: (typeof STEPS)[number];
  subtitle?: string;
}

/** A page on the way to the price of a treatment or about it, with what to know about prices at the end. */
export function EstimatePage({ header, step, subtitle, note, children, ...page }: EstimatePageProps) {
  const texts = useTexts('providerSearch');
  const name = header ?? (step ? texts[`progBarStepTitle${step}`] : texts.costEstimateTitle);
  return (
    <StepPage header={name} step={step} count={STEPS.length} {...page}>
      {subtitle ? <AppText variant="bodyBold">{subtitle}</AppText> : null}
      {note ? <AppText>{note}</AppText> : null}
      {children}
      <NotificationsAndDisclaimers />
      {texts.ostrelaDisclaimer ? <AppText variant="note">{texts.ostrelaDisclaimer}</AppText> : null}
    </StepPage>
  );
}
