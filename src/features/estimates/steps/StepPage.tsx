/*
 * Lays out a page with a header, a title, optional texts, the page's own content and the
 * disclaimers below it. A step number decides two things together: the header takes that step's
 * text, and the bars show the progress. Without one, the header falls back to the general title
 * and the bars are left out.
 */
import type { ReactNode } from 'react';
import { NotificationsAndDisclaimers } from '@/care/costs/NotificationsAndDisclaimers';
import { StepBars } from '@/components/form/StepBars';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

/**
 * Gives both the type of the step and the number of bars. Another entry would also need its own
 * header text: step 3 reads progBarStepTitle3, and 4 would look for progBarStepTitle4.
 */
const STEPS = [1, 2, 3] as const;

interface StepPageProps {
  /** Left out by pages that aren't one of three. */
  step?: (typeof STEPS)[number];
  title: string;
  subtitle?: string;
  note?: string;
  onBack?: () => void;
  /** The main button. */
  bottom?: ReactNode;
  children?: ReactNode;
}

/** One step on the way to the price of a treatment. */
export function StepPage({ step, title, subtitle, note, onBack, bottom, children }: StepPageProps) {
  const texts = useTexts('providerSearch');
  return (
    <>
      <AppHeader text={step ? texts[`progBarStepTitle${step}`] : texts.costEstimateTitle} onBack={onBack} />
      <Screen bottom={bottom}>
        {step ? <StepBars step={step} count={STEPS.length} /> : null}
        <AppText variant="title">{title}</AppText>
        {subtitle ? <AppText variant="bodyBold">{subtitle}</AppText> : null}
        {note ? <AppText>{note}</AppText> : null}
        {children}
        <NotificationsAndDisclaimers />
        {texts.ostrelaDisclaimer ? <AppText variant="note">{texts.ostrelaDisclaimer}</AppText> : null}
      </Screen>
    </>
  );
}
