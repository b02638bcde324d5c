import { View } from 'react-native';
import { PhoneNumber } from '@/components/outside/PhoneNumber';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useContactWords } from '../contact/useContactWords';

/** Who comes here wants help: the number stands above all that may be read first. */
export function SupportHeader() {
  const texts = useTexts('support');
  const words = useContactWords();
  return (
    <View>
      <AppText variant="title">{texts.title}</AppText>
      <AppText>{texts.titleDescription}</AppText>
      <PhoneNumber variant="amountLarge" dials={words('contactNumber')}>
        {words('phoneNumber')}
      </PhoneNumber>
    </View>
  );
}
