import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';

/** Returns to the page that offered the visit. */
export function leaveBooking() {
  sendEvent(
    'Book Appointment Scenario',
    'Appointment Confirmation',
    'clicked Done button in Appointment confirmation page',
  );
  NavigationService.goBack();
}
