import type { ProviderFacts } from '@/care/selectors';
import { coming } from '@/module/coming';

interface BookingParams {
  /** Whom the member wants to see. The office is the first of their addresses, or else stands in the record itself. */
  address: ProviderFacts;
  /** Who takes the office's appointments, where the page knows it. */
  vendorCode?: string;
}

export const routes = { appointmentScheduling: coming<BookingParams>() };
