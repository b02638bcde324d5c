import type { ProviderFacts } from '@/care/selectors';
import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

interface BookingParams extends LinkedLayout {
  /** The provider to book. The office is their first address, or else part of the record itself. */
  address: ProviderFacts | '';
  /** The service that manages the office's appointments, if the page knows it. */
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
