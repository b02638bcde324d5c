import { Dialog } from '@/components/feedback/Dialog';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';

interface ChangeFailedProps {
  /** The back end's reason code, if it sent one. */
  reason?: string;
  onClose: () => void;
}

const MODAL = { link_type: 'modal button', modal_name: 'unsuccessful pcp change' };

const counted = (onClose: () => void) => ({
  close() {
    sendEvent('link_click', { ...MODAL, link_text: 'Close' });
    onClose();
  },
  dismiss() {
    sendEvent('link_click', { ...MODAL, link_text: 'Close X', modal_location: 'pcp search results' });
    onClose();
  },
});

/** Says that the physician hasn't changed, why, and who can help. */
export function ChangeFailed({ reason = '', onClose }: ChangeFailedProps) {
  const texts = useTexts('careTeam');
  const reasons: Readonly<Record<string, string | undefined>> = useTexts('pcpFailErrors');
  const { close, dismiss } = counted(onClose);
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

interface ChangeUnknownProps {
  onTryAgain: () => Promise<void>;
  onClose: () => void;
}

/** Says that there was no answer, so the physician may or may not have changed. */
export function ChangeUnknown({ onTryAgain, onClose }: ChangeUnknownProps) {
  const texts = useTexts('careTeam');
  const { tryAgain } = useTexts('general');
  const { close, dismiss } = counted(onClose);
  return (
    <Dialog
      message={texts.pcpOtherModalErrorDesc}
      onDismiss={dismiss}
      buttons={[
        { title: texts.close, kind: 'outlined', onPress: close },
        { title: tryAgain, onPress: onTryAgain },
      ]}
    >
      <AppText>{texts.pcpModalOtherErrorSubDesc}</AppText>
    </Dialog>
  );
}
