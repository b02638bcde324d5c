import { useRoute } from '@react-navigation/native';
import Hammer from 'lucide-react-native/icons/hammer';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { textByKey } from '@/texts/textByKey';

/** Shown for a feature that doesn't exist yet: that of its route, or one that a back end has named. */
export default function ComingSoonPage({ feature }: { feature?: string }) {
  const { name } = useRoute();
  const texts = useTexts('general');
  const { callMessage } = useTexts('login');
  const title = textByKey(useTexts('appNavigation'), feature ?? name) || texts.comingSoonTitle;
  return (
    <>
      <AppHeader text={title} />
      <Screen>
        <PageState
          state="empty"
          picture={Hammer}
          title={texts.comingSoonTitle}
          message={texts.comingSoonMessage}
        />
        <PhoneText centered>{callMessage}</PhoneText>
      </Screen>
    </>
  );
}
