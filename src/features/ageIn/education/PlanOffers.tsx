/*
 * Offers the plan's Medicare plans on an outside page, followed by a link to the disclaimer form
 * and the form number. Opening the shop is logged, opening the form isn't.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useRecordStep } from '../useRecordStep';

/**
 * The first year with the newer form number, by the device's own clock and time zone: December 31,
 * 2025 still gives `form_number`, January 1, 2026 and later years give `form_number_2026`.
 */
const NEW_FORM = 2026;

/** A link to the plan's Medicare plans, with the notes that the law requires for offers. */
export function PlanOffers() {
  const texts = useTexts('ageInData');
  const record = useRecordStep('MEDICARE_PLAN_OPTIONS');
  const shop = () => {
    record('SHOP_PLANS');
    openWebPage(texts.shopPlansLink);
  };
  return (
    <>
      <Card>
        <AppText variant="heading">{texts.planoffer_title}</AppText>
        <AppText>{texts.planoffer_description}</AppText>
        <AppButton title={texts.planoffer_cta} onPress={shop} style={{ marginTop: 10 }} />
      </Card>
      <AppButton
        kind="smallLink"
        startsLeft
        title={texts.disclaimer_text}
        onPress={() => openWebPage(texts.form_link)}
      />
      <AppText variant="note">
        {new Date().getFullYear() >= NEW_FORM ? texts.form_number_2026 : texts.form_number}
      </AppText>
    </>
  );
}
