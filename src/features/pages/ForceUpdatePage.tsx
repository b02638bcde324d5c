import Download from 'lucide-react-native/icons/download';
import { useEffect } from 'react';
import { Linking } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { login } from '@/session/login';
import { updateCheck } from '@/session/updateCheck';

/** This version no longer works with the back ends, so the member must update it in the app store. */
export default function ForceUpdatePage() {
  const { forceUpdateHeader, forceUpdateMsg } = useTexts('general');
  const { updateApp } = useTexts('pages');
  const dispatch = useDispatch();
  const store = useSelector((root: object) => {
    const { forceUpdateSuccess, postUpdate } = login.read(root);
    return forceUpdateSuccess?.appStoreURL || postUpdate?.appStoreURL;
  });
  // The link to the store may be missing if the check failed during sign-in.
  useEffect(() => {
    dispatch(login.actions.forceUpdateRequest(updateCheck));
  }, [dispatch]);
  return (
    <Screen
      tellsPlan
      headerless
      bottom={
        store ? <AppButton title={updateApp} onPress={() => Linking.openURL(store).catch(() => {})} /> : null
      }
    >
      <PageState state="empty" picture={Download} title={forceUpdateHeader} message={forceUpdateMsg} />
    </Screen>
  );
}
