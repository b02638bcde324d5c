import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';

/** A link to the agency that deducts the premium from the member's pension. */
export function PensionLink() {
  const { pensionLink, pensionPremiumsLink } = useTexts('payments');
  const { navigate } = useModule<typeof layouts.digital>();
  return (
    <AppButton
      kind="smallLink"
      startsLeft
      title={pensionLink}
      onPress={() => navigate('Disclaimer', { Data: { navLink: pensionPremiumsLink } })}
    />
  );
}
