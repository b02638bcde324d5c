import { Dialog } from '@/components/feedback/Dialog';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import type { ProviderFacts } from '../selectors';
import { usePatientNote } from './usePatientNote';

interface SureToChangeProps {
  physician: ProviderFacts;
  busy: boolean;
  onApply: () => unknown;
  onCancel: () => void;
}

/** Asks for confirmation, because plans without a start day change the physician immediately. */
export function SureToChange({ physician, busy, onApply, onCancel }: SureToChangeProps) {
  const texts = useTexts('careTeam');
  const note = usePatientNote(physician);
  return (
    <Dialog
      title={fill(texts.pcpSureTitle, { name: physician.displayName ?? '' })}
      message={texts.pcpSureText}
      onDismiss={onCancel}
      buttons={[
        { title: texts.cancelButton, kind: 'outlined', disabled: busy, onPress: onCancel },
        { title: texts.pcpApply, busy, onPress: onApply },
      ]}
    >
      {note ? <AppText>{note}</AppText> : null}
    </Dialog>
  );
}
