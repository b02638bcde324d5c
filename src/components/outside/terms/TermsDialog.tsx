import type { ComponentProps } from 'react';
import { AppModal } from '@/components/feedback/AppModal';
import { useTexts } from '@/member/texts';
import { TermsOfUse } from './TermsOfUse';

interface TermsDialogProps extends Pick<ComponentProps<typeof TermsOfUse>, 'touType' | 'touText'> {
  isVisible?: boolean;
  onAccept: () => void;
  /** Also called after the member has agreed. */
  onClose: () => void;
}

/** Asks the member to accept the terms of one kind before anything happens. */
export function TermsDialog({ isVisible = true, onAccept, onClose, ...terms }: TermsDialogProps) {
  const { termsOfUseHeader } = useTexts('tou');
  const accept = () => {
    onClose();
    onAccept();
  };
  return (
    <AppModal isVisible={isVisible} label={termsOfUseHeader} onDismiss={onClose}>
      <TermsOfUse {...terms} onAcceptPress={accept} onDeclinePress={onClose} onDismissPress={onClose} />
    </AppModal>
  );
}
