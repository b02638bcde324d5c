import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import { useSelector } from 'react-redux';
import { isPdmEligible } from '@/care/select/planType';
import { ActionCard } from '@/components/cards/ActionCard';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

/** A link to the quiz that finds a suitable doctor. */
export function DoctorMatch() {
  const texts = useTexts('providerSearch');
  const isOffered = useSelector(isPdmEligible);
  if (!isOffered || !texts.docQuiz) return null;
  const start = () => NavigationService.navigate('doctorMatch');
  return (
    <ActionCard
      icon={HeartHandshake}
      title={texts.docQuiz}
      text={texts.docQuizDesc}
      links={[{ title: texts.docQuizButton, onPress: start }]}
    />
  );
}
