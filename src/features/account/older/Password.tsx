import { useDispatch } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { linkOutActivity, omniChannel } from '@/member/omniChannel';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { urlConfig } from '@/services/urlConfig';
import { countAccountEvent } from './useDetailPage';

/** The password is changed on the plan's website, once the member has accepted its terms. */
export function Password() {
  const dispatch = useDispatch();
  const language = useLanguage();
  const { privacySecurityDesc } = useTexts('myAccount');
  const { leave, terms } = useLeaveApp((address: string) => {
    countAccountEvent('account management', 'user updating account management');
    dispatch(omniChannel.actions.actionUpdateActivityRequest(linkOutActivity('ChangePassword')));
    openWebPage(address);
  });
  return (
    <>
      <AppButton
        kind="outlined"
        title={privacySecurityDesc}
        onPress={() => leave(urlConfig.resetPasswordUrl[language])}
      />
      {terms}
    </>
  );
}
