import { View } from 'react-native';
import { PhoneNumber } from '@/components/outside/PhoneNumber';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useContactWords } from '../contact/useContactWords';

interface SupportHeaderProps {
  /**
   * Whether the phone number is shown here. It is left out if it's already next to the header. Otherwise it comes
   * first, because that's what members are looking for.
   */
  hasNumber?: boolean;
}

export function SupportHeader({ hasNumber = true }: SupportHeaderProps) {
  const texts = useTexts('support');
  const words = useContactWords();
  return (
    <View>
      <AppText variant="title">{texts.title}</AppText>
      <AppText>{texts.titleDescription}</AppText>
      {hasNumber ? (
        <PhoneNumber variant="amountLarge" dials={words('contactNumber')}>
          {words('phoneNumber')}
        </PhoneNumber>
      ) : null}
    </View>
  );
}
