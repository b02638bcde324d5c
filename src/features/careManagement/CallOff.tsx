import PhoneOff from 'lucide-react-native/icons/phone-off';
import { FactRow } from '@/components/cards/FactRow';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { fill } from '@/texts/fill';
import { phones } from '@/texts/phones';

/** A button to cancel a scheduled call by phone, because the plan's service can't do it. Belongs in a `RowCard`. */
export function CallOff() {
  const texts = useTexts('careManagement');
  const call = useCall();
  const { number } = phones.memberServices;
  const callOff = () => {
    sendEvent('scheduleDetails', 'User is calling the number', number);
    call(number);
  };
  return (
    <FactRow
      icon={PhoneOff}
      title={texts.callOff}
      note={fill(texts.callOffNote, { number })}
      link={{ title: texts.callNow, onPress: callOff }}
    />
  );
}
