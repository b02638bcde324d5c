/*
 * Shows a header with the name of the feature, and below it an empty state with fixed texts and
 * the phone message of the login texts.
 */
import Hammer from 'lucide-react-native/icons/hammer';
import { AppHeader } from '@/components/AppHeader';
import { PageState } from '@/components/PageState';
import { PhoneText } from '@/components/PhoneText';
import { Screen } from '@/components/Screen';
import { useTexts } from '@/session/texts';
import { textByKey } from '@/texts/textByKey';

/** Stands in for a feature that is not there yet. */
export default function ComingSoonPage({ feature = '' }: { feature?: string }) {
  const texts = useTexts('general');
  const { callMessage } = useTexts('login');
  // The prop is a key into the navigation texts, not a title. If it is left out, the lookup still
  // runs, with an empty key.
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
        />
        <PhoneText centered>{callMessage}</PhoneText>
      </Screen>
    </>
  );
}
