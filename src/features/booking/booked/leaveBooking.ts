import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';

/** Back to whoever offered the visit. */
export function leaveBooking() {
  sendEvent(
    'Book Appointment Scenario',
    'Appointment Confirmation',
    'clicked Done button in Appointment confirmation page',
  );
  NavigationService.goBack();
}
