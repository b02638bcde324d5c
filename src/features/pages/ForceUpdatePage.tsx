import Download from 'lucide-react-native/icons/download';
import { Linking } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { login } from '@/session/login';

/** This version no longer works with the back ends: only the app store leads on. */
export default function ForceUpdatePage() {
  const { forceUpdateHeader, forceUpdateMsg } = useTexts('general');
  const { updateApp } = useTexts('pages');
  const store = useSelector((root: object) => login.read(root).postUpdate?.appStoreURL);
  return (
    <Screen
      headerless
      bottom={
        store ? <AppButton title={updateApp} onPress={() => Linking.openURL(store).catch(() => {})} /> : null
      }
    >
      <PageState state="empty" picture={Download} title={forceUpdateHeader} message={forceUpdateMsg} />
    </Screen>
  );
}
