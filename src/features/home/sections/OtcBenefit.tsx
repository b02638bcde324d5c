/*
 * Shows a card with fixed texts and one link, which opens the MedicareOTC screen. Nothing here
 * checks whether the member has the benefit, so whoever renders the card has to decide that.
 */
import ShoppingBasket from 'lucide-react-native/icons/shopping-basket';
import { ActionCard } from '@/components/cards/ActionCard';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';

/** A link to the allowance for health products. */
export function OtcBenefit() {
  const texts = useTexts('dashboard');
  const { navigate } = useModule<typeof layouts.navredesign>();
  return (
    <ActionCard
      fillsRow
      icon={ShoppingBasket}
      title={texts.otcHeader}
      text={texts.otcDesc}
      links={[{ title: texts.otcLink, onPress: () => navigate('MedicareOTC') }]}
    />
  );
}
