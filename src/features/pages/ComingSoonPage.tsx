import Hammer from 'lucide-react-native/icons/hammer';
import { PageState } from '@/components/PageState';
import { Screen } from '@/components/Screen';
import { NavigationService } from '@/navigation/NavigationService';
import { useTexts } from '@/session/texts';

/** Stands in for what is not there yet. */
export default function ComingSoonPage() {
  const texts = useTexts('general');
  return (
    <Screen headerless>
      <PageState
        state="empty"
        picture={Hammer}
        title={texts.comingSoonTitle}
        message={texts.comingSoonMessage}
        action={{ title: texts.back, onPress: () => NavigationService.goBack() }}
      />
    </Screen>
  );
}
