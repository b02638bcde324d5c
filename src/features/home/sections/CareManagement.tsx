import Phone from 'lucide-react-native/icons/phone';
import { ActionCard } from '@/components/cards/ActionCard';
import { useGoToPage } from '@/links/useGoToPage';
import { useTexts } from '@/member/texts';

/** A link to the nurses who support members. */
export function CareManagement() {
  const texts = useTexts('dashboard');
  const goToPage = useGoToPage();
  const open = () => goToPage({ on: 'careManagement', label: texts.careManagement });
  return (
    <ActionCard
      fillsRow
      icon={Phone}
      title={texts.careManagement}
      text={texts.careManagementDesc}
      links={[{ title: texts.careManagementLink, onPress: open }]}
    />
  );
}
