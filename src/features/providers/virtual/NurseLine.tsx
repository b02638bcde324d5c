import Phone from 'lucide-react-native/icons/phone';
import { ActionCard } from '@/components/cards/ActionCard';
import { handleCall } from '@/components/outside/handleCall';
import { useTexts } from '@/member/texts';

/** For members who don't know yet whom they need. */
export function NurseLine() {
  const texts = useTexts('virtualHealth');
  const { callFromPhone: message, cancel: close } = useTexts('login');
  const number = texts.virtualVisitsNursePhone;
  const call = () => handleCall(number.replace(/[()\s-]/g, ''), { message, close });
  return (
    <ActionCard
      icon={Phone}
      title={texts.virtualVisitsNurseTitle}
      text={texts.virtualVisitsNurseText}
      links={[{ title: number, onPress: call }]}
    />
  );
}
