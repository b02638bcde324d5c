import { useDispatch } from 'react-redux';
import { AppModal } from '@/components/AppModal';
import { TermsOfUse } from '@/components/terms/TermsOfUse';
import { sendEvent } from '@/services/analytics';
import { omniChannel } from '@/session/omniChannel';

interface LinkOutTermsProps {
  /** The id of the entry whose link the member wants to open. */
  entry: string;
  onAccept: () => void;
  onClose: () => void;
}

/** Outside links open once the member has accepted that other rules hold there. */
export function LinkOutTerms({ entry, onAccept, onClose }: LinkOutTermsProps) {
  const dispatch = useDispatch();
  const accept = () => {
    sendEvent('HamburgerMenu Support Page', 'support page', 'user read aand accepting terms of use');
    dispatch(
      omniChannel.actions.actionUpdateActivityRequest({
        activity: 'ThirdPartyLinkOut',
        task: `${entry}_link`,
      }),
    );
    onClose();
    onAccept();
  };
  return (
    <AppModal isVisible onDismiss={onClose}>
      <TermsOfUse
        touType="THIRD_PARTY_LINK_TOU"
        onAcceptPress={accept}
        onDeclinePress={onClose}
        onDismissPress={onClose}
      />
    </AppModal>
  );
}
