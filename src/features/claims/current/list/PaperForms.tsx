/*
 * Links from the list of claims to the two pages with paper forms. The appeal page is opened
 * without a claim here, so it shows the general time limit instead of a claim's own last day.
 */
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../../screens';

/** Links to the forms that members fill in by hand. */
export function PaperForms() {
  const { submitAClaim } = useTexts('claims');
  const { fileAnAppeal } = useTexts('appeals');
  const { navigate } = useModule<typeof layouts.frognew>();
  return (
    <RowCard>
      <LinkRow title={submitAClaim} onPress={() => navigate('submitClaim')} />
      <LinkRow title={fileAnAppeal} onPress={() => navigate('submitAppeal')} />
    </RowCard>
  );
}
