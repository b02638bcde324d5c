import Phone from 'lucide-react-native/icons/phone';
import { ActionCard } from '@/components/cards/ActionCard';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';

/** A phone number for members who don't know yet whom they need. */
export function NurseLine() {
  const texts = useTexts('virtualHealth');
  const call = useCall();
  const number = texts.virtualVisitsNursePhone;
  return (
    <ActionCard
      icon={Phone}
      title={texts.virtualVisitsNurseTitle}
      text={texts.virtualVisitsNurseText}
      links={[{ title: number, onPress: () => call(number) }]}
    />
  );
}
