import { useTexts } from '@/member/texts';
import { AppModal } from '../feedback/AppModal';
import { TermsOfUse } from './terms/TermsOfUse';

interface LinkOutTermsProps {
  onAccept: () => void;
  onClose: () => void;
}

/** Some links leave the app only once the member has accepted that other rules hold there. */
export function LinkOutTerms({ onAccept, onClose }: LinkOutTermsProps) {
  const { termsOfUseHeader } = useTexts('tou');
  const accept = () => {
    onClose();
    onAccept();
  };
  return (
    <AppModal isVisible label={termsOfUseHeader} onDismiss={onClose}>
      <TermsOfUse
        touType="THIRD_PARTY_LINK_TOU"
        onAcceptPress={accept}
        onDeclinePress={onClose}
        onDismissPress={onClose}
      />
    </AppModal>
  );
}
