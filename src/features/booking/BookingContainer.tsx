import type { ProviderFacts } from '@/care/selectors';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

interface BookingParams extends LinkedLayout {
  /** Whom the member wants to see. The office is the first of their addresses, or else stands in the record itself. */
  address: ProviderFacts | '';
  /** Who takes the office's appointments, where the page knows it. */
  vendorCode?: string;
}

export default function BookingContainer({ layout, screen, ...params }: BookingParams) {
  return (
    <FeatureHost
      name="AppointmentScheduling"
      layouts={layouts}
      link={{ layout, screen }}
      layoutOf={() => 'frognew'}
      params={params}
    />
  );
}
