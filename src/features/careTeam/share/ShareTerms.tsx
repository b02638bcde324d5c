import { AppModal } from '@/components/feedback/AppModal';
import { TermsOfUse } from '@/components/outside/terms/TermsOfUse';
import { useTexts } from '@/member/texts';

interface ShareTermsProps {
  isVisible: boolean;
  onClose: () => void;
  onAccept: () => void;
}

/** Nothing is shared before the member has agreed to the plan's terms. */
export function ShareTerms({ isVisible, onClose, onAccept }: ShareTermsProps) {
  const { termsOfUseHeader } = useTexts('tou');
  const accept = () => {
    onClose();
    onAccept();
  };
  return (
    <AppModal isVisible={isVisible} label={termsOfUseHeader} onDismiss={onClose}>
      <TermsOfUse
        touType="EMAIL_TOU"
        touText="TOU"
        onAcceptPress={accept}
        onDeclinePress={onClose}
        onDismissPress={onClose}
      />
    </AppModal>
  );
}
