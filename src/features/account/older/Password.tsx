/*
 * Shows a button that opens the web page for changing the password, in the member's language.
 */
import { useDispatch } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { linkOutActivity, omniChannel } from '@/member/omniChannel';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { urlConfig } from '@/services/urlConfig';
import { countAccountEvent } from './useDetailPage';

/** Passwords are changed on the plan's website. */
export function Password() {
  const dispatch = useDispatch();
  const language = useLanguage();
  const { privacySecurityDesc, privacySecurityMenuLabel: title } = useTexts('myAccount');
  // Both records, the analytics event and the activity sent to the plan, are started before the
  // web page opens. Neither is waited for, so the member doesn't notice them.
  const open = () => {
    countAccountEvent('account management', 'user updating account management');
    dispatch(omniChannel.actions.actionUpdateActivityRequest(linkOutActivity('ChangePassword')));
    NavigationService.navigate('WebViewPage', { responseURL: urlConfig.resetPasswordUrl[language], title });
  };
  return <AppButton kind="outlined" title={privacySecurityDesc} onPress={open} />;
}
