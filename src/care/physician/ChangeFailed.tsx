import { Dialog } from '@/components/feedback/Dialog';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';

interface ChangeFailedProps {
  /** The back end's code, where it gave one. */
  reason?: string;
  onClose: () => void;
}

const MODAL = { link_type: 'modal button', modal_name: 'unsuccessful pcp change' };

/** That the physician is still the same, why, and who can help. */
export function ChangeFailed({ reason = '', onClose }: ChangeFailedProps) {
  const texts = useTexts('careTeam');
  const reasons: Readonly<Record<string, string | undefined>> = useTexts('pcpFailErrors');
  const close = () => {
    sendEvent('link_click', { ...MODAL, link_text: 'Close' });
    onClose();
  };
  const dismiss = () => {
    sendEvent('link_click', { ...MODAL, link_text: 'Close X', modal_location: 'pcp search results' });
    onClose();
  };
  return (
    <Dialog
      title={texts.pcpModalErrorHeader}
      message={reasons[reason] || texts.pcpModalErrorDesc}
      closable
      onDismiss={dismiss}
      buttons={[{ title: texts.close, onPress: close }]}
    >
      <AppText>{texts.pcpModalErrorSubDesc}</AppText>
    </Dialog>
  );
}
