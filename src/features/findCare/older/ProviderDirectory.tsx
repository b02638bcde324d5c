import { useDispatch } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { omniChannel } from '@/member/omniChannel';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { urlConfig } from '@/services/urlConfig';

const ACTIVITY = { activity: 'ThirdPartyLinkOut', task: 'CreateProviderDirectory_Link' };

/** For members who want a printed directory of the network. */
export function ProviderDirectory() {
  const dispatch = useDispatch();
  const { directory } = useTexts('providerSearch');
  const { leave, terms } = useLeaveApp((responseURL: string) => {
    sendEvent('create directory scenario', 'create directory management', 'user create directory');
    dispatch(omniChannel.actions.actionUpdateActivityRequest(ACTIVITY));
    NavigationService.navigate('WebViewPage', { responseURL });
  });
  return (
    <>
      <AppButton kind="link" title={directory} onPress={() => leave(urlConfig.providerDirectoryURL)} />
      {terms}
    </>
  );
}
