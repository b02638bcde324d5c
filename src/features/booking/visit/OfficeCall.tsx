/*
 * Shows a button with the office's number, which reports the press to analytics and then passes
 * the number on to be called. It draws nothing if the visit has no phone number, so pages can
 * include it without a check. It is outlined unless it is the page's main action.
 */
import Phone from 'lucide-react-native/icons/phone';
import { AppButton } from '@/components/buttons/AppButton';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { fill } from '@/texts/fill';
import type { VisitFacts } from './useVisit';

/** A button to call the office, for when the app can't help any further. */
export function OfficeCall({ visit, isMain = false }: { visit: VisitFacts; isMain?: boolean }) {
  const texts = useTexts('appointmentScheduling');
  const call = useCall();
  if (!visit.phone) return null;
  const press = () => {
    sendEvent('Book Appointment Scenario', 'call provider', 'user called the selected provider');
    call(visit.phone);
  };
  return (
    <AppButton
      kind={isMain ? undefined : 'outlined'}
      icon={Phone}
      title={fill(texts.callOffice, { number: visit.phone })}
      onPress={press}
    />
  );
}
