import CircleCheck from 'lucide-react-native/icons/circle-check';
import { Dialog } from '@/components/feedback/Dialog';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { normalizePcpDate } from './startMonths';
import type { Confirmation } from './useChangePhysician';

interface PhysicianChosenProps extends Confirmation {
  onClose: () => void;
}

/** Names the new physician, from which day they are valid, and what happens next. */
export function PhysicianChosen({ physicianName = '', relative, onClose, ...change }: PhysicianChosenProps) {
  const { pcpSuccessConfirmationNumber: number, pcpSuccessConfirmationDate: date } = change;
  const texts = useTexts('careTeam');
  const { ok } = useTexts('general');
  const language = useLanguage();
  const isLater = normalizePcpDate(date) > new Date();
  const day = isLater ? formatDate(date, 'long', { language }) : undefined;
  const from = relative ? texts.pcpFromFor : texts.pcpFrom;
  const now = relative ? texts.pcpNowFor : texts.pcpNow;
  return (
    <Dialog
      picture={CircleCheck}
      title={texts.pcpChanged}
      onDismiss={onClose}
      buttons={[{ title: ok, onPress: onClose }]}
    >
      <AppText>
        {fill(day ? from : now, { name: physicianName, person: relative ?? '', date: day ?? '' })}
      </AppText>
      <AppText>{day ? fill(texts.pcpNextFrom, { date: day }) : texts.pcpNext}</AppText>
      {number ? <Label title={texts.confirmationNumber} value={number} /> : null}
    </Dialog>
  );
}
