/*
 * Shows a button with the call label and the number, and the calling hours beneath it. One press
 * sends the analytics event, starts the call and records the step, in that order.
 */
import PhoneCall from 'lucide-react-native/icons/phone-call';
import { AppButton } from '@/components/buttons/AppButton';
import { useCall } from '@/components/outside/useCall';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { getHealthSurveyItems } from '../events';
import { FINISHED } from '../useHandOffs';
import { useRecordStep } from '../useRecordStep';

/** The phone number for the yearly assessment, whose questions are asked by phone. */
export function CallForAssessment() {
  const { hraCallText, hraCallNumber, hraCallHours } = useTexts('unBoxYourPlan');
  const { ok } = useTexts('general');
  const call = useCall(ok);
  const record = useRecordStep(getHealthSurveyItems);
  const press = () => {
    sendEvent('cta_click', { cta_name: 'D-SNP Click to Call', cta_type: FINISHED.HRASurvey.ctaType });
    // Nothing waits for the call or reads a result from it, so the step below stands for the press
    // itself, whether or not a conversation follows.
    call(hraCallNumber);
    record('EDUCATION_PHONE_CALL');
  };
  return (
    <>
      <AppButton kind="outlined" icon={PhoneCall} title={`${hraCallText} ${hraCallNumber}`} onPress={press} />
      <AppText variant="note">{hraCallHours}</AppText>
    </>
  );
}
