import Hammer from 'lucide-react-native/icons/hammer';
import { AppHeader } from '@/components/AppHeader';
import { PageState } from '@/components/PageState';
import { Screen } from '@/components/Screen';
import { NavigationService } from '@/navigation/NavigationService';
import { useTexts } from '@/session/texts';
import { textByKey } from '@/texts/textByKey';

/** Stands in for a feature that is not there yet. */
export default function ComingSoonPage({ feature = '' }: { feature?: string }) {
  const texts = useTexts('general');
  const title = textByKey(useTexts('appNavigation'), feature);
  return (
    <>
      <AppHeader text={title} />
      <Screen>
        <PageState
          state="empty"
          picture={Hammer}
          title={texts.comingSoonTitle}
          message={texts.comingSoonMessage}
          action={{ title: texts.back, onPress: () => NavigationService.goBack() }}
        />
      </Screen>
    </>
  );
}
