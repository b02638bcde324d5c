import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkOutTerms } from '@/components/outside/LinkOutTerms';
import { omniChannel } from '@/member/omniChannel';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { urlConfig } from '@/services/urlConfig';

const ACTIVITY = { activity: 'ThirdPartyLinkOut', task: 'CreateProviderDirectory_Link' };

/** For members who want the whole network on paper. */
export function ProviderDirectory() {
  const dispatch = useDispatch();
  const { directory } = useTexts('providerSearch');
  const [isAsked, setAsked] = useState(false);
  const open = () => {
    sendEvent('create directory scenario', 'create directory management', 'user create directory');
    dispatch(omniChannel.actions.actionUpdateActivityRequest(ACTIVITY));
    NavigationService.navigate('WebViewPage', { responseURL: urlConfig.providerDirectoryURL });
  };
  return (
    <>
      <AppButton kind="link" title={directory} onPress={() => setAsked(true)} />
      {isAsked ? <LinkOutTerms onAccept={open} onClose={() => setAsked(false)} /> : null}
    </>
  );
}
