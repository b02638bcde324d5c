import { AppModal } from '@/components/feedback/AppModal';
import { useTexts } from '@/member/texts';
import { useTaxEvents } from './useTaxEvents';

/** The back end's name for this dialog, including the trailing space. */
const NAME = 'Modal_1095B ';

interface ConsentDialogProps {
  title: string;
  message: string;
  onProceed: () => void;
  onClose: () => void;
}

/** Asks for confirmation before anything changes. */
export function ConsentDialog({ title, message, onProceed, onClose }: ConsentDialogProps) {
  const { modalCancelButton, modalProceedButton } = useTexts('taxStatements');
  const { count } = useTaxEvents();
  const answer = (name: string, text: string, react?: () => void) => {
    count(NAME, name, text);
    onClose();
    react?.();
  };
  return (
    <AppModal
      isVisible
      closable
      title={title}
      message={message}
      onDismiss={() => answer('Modal_Close', 'close')}
      buttons={[
        {
          title: modalCancelButton,
          kind: 'outlined',
          onPress: () => answer('No_Cancel', modalCancelButton),
        },
        { title: modalProceedButton, onPress: () => answer('Yes_Proceed', modalProceedButton, onProceed) },
      ]}
    />
  );
}
