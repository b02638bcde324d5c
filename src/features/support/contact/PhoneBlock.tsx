import Phone from 'lucide-react-native/icons/phone';
import { PhoneNumber } from '@/components/outside/PhoneNumber';
import { AppText } from '@/components/text/AppText';
import { ContactBlock } from './ContactBlock';
import { useContactWords } from './useContactWords';

/** The phone number for this member, with its hours. */
export function PhoneBlock() {
  const words = useContactWords();
  return (
    <ContactBlock icon={Phone} title={words('phone')}>
      <AppText>{words('representative')}</AppText>
      <AppText>{words('callDayOfWeek')}</AppText>
      <PhoneNumber variant="amountLarge" dials={words('contactNumber')}>
        {words('phoneNumber')}
      </PhoneNumber>
      <PhoneNumber variant="bodyBold" dials={words('needHelp4')}>
        {words('tyyPhoneNumber')}
      </PhoneNumber>
    </ContactBlock>
  );
}
