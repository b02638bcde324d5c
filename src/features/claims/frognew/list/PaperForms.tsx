/*
 * Shows a card with two rows that lead to the screens for submitting a claim and filing an appeal.
 * The titles come from two groups of texts, claims and appeals.
 */
import { RowCard } from '@/components/Card';
import { LinkRow } from '@/components/LinkRow';
import { useModule } from '@/framework/module/useModule';
import { useTexts } from '@/session/texts';

/** The way to the forms that members fill in by hand. */
export function PaperForms() {
  const { submitAClaim } = useTexts('claims');
  const { fileAnAppeal } = useTexts('appeals');
  const { navigate } = useModule();
  return (
    <RowCard>
      <LinkRow title={submitAClaim} onPress={() => navigate('submitClaim')} />
      <LinkRow title={fileAnAppeal} onPress={() => navigate('submitAppeal')} />
    </RowCard>
  );
}
