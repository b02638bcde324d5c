import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { Confirmation } from '@/care/physician/useChangePhysician';
import { Dialog } from '@/components/feedback/Dialog';
import { useFeedbackQuestion } from '@/components/feedback/useFeedbackQuestion';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { unboxYourPlan } from '@/features/onboarding/state';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { sendEvent } from '@/services/analytics';

export interface PhysicianChange extends Confirmation {
  /** The member comes from choosing a physician. */
  addHmoSuccessFromPcp?: boolean;
}

/** That a new physician is chosen, and what happens next. */
export function PhysicianChanged(change: PhysicianChange) {
  const {
    pcpSuccessConfirmationNumber: number,
    pcpSuccessConfirmationDate: date,
    physicianName = '',
    relative,
  } = change;
  const texts = useTexts('careTeam');
  const { ok } = useTexts('general');
  const dispatch = useDispatch();
  const language = useLanguage();
  const askForFeedback = useFeedbackQuestion('pcpUpdate');
  const [isOpen, setOpen] = useState(true);
  const note = useEffectEvent(() => {
    sendEvent('modal_view', { modal_name: '[successful pcp change]', modal_location: '[my care team]' });
    // One of the first things to do with a new plan.
    dispatch(unboxYourPlan.actions.selectPCPCompleted(true));
  });
  useEffect(() => note(), []);
  if (!isOpen) return null;
  const day = formatDate(date, 'medium', { language });
  const from = relative ? texts.pcpFromFor : texts.pcpFrom;
  const text = day ? from : texts.pcpNow;
  const close = () => {
    setOpen(false);
    void askForFeedback();
  };
  return (
    <Dialog
      picture={CircleCheck}
      title={texts.pcpChanged}
      onDismiss={close}
      buttons={[{ title: ok, onPress: close }]}
    >
      <AppText>
        {text
          .replace('[name]', physicianName)
          .replace('[person]', relative ?? '')
          .replace('[date]', day ?? '')}
      </AppText>
      <AppText>{texts.pcpNext}</AppText>
      {number ? <Label title={texts.confirmationNumber} value={number} /> : null}
    </Dialog>
  );
}
