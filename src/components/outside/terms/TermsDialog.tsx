import type { ComponentProps } from 'react';
import { AppModal } from '@/components/feedback/AppModal';
import { useTexts } from '@/member/texts';
import { TermsOfUse } from './TermsOfUse';

interface TermsDialogProps extends Pick<ComponentProps<typeof TermsOfUse>, 'touType' | 'touText'> {
  isVisible?: boolean;
  onAccept: () => void;
  /** After a yes, too. */
  onClose: () => void;
}

/** Asks for a yes to the terms of one kind before anything happens. */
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
