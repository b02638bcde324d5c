import { Screen } from '@/components/page/Screen';
import { useAddressLog } from '../address/useAddressLog';
import { ContactDetails } from './ContactDetails';
import { useContactLog } from './useContactLog';

export default function ContactInformation() {
  const tell = useContactLog();
  const tellOfAddress = useAddressLog();
  return (
    <Screen>
      <ContactDetails tell={tell} tellOfAddress={tellOfAddress} />
    </Screen>
  );
}
