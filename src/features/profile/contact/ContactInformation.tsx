import { Screen } from '@/components/page/Screen';
import type { Asked } from '../aboutMe/asked';
import { useAddressLog } from '../address/useAddressLog';
import { ContactDetails } from './ContactDetails';
import { useContactLog } from './useContactLog';

export default function ContactInformation({ asked }: Asked) {
  const tell = useContactLog();
  const tellOfAddress = useAddressLog();
  return (
    <Screen>
      <ContactDetails tell={tell} tellOfAddress={tellOfAddress} changesAddress={asked === 'address'} />
    </Screen>
  );
}
