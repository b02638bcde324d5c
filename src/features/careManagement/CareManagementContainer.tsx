import { FeatureHost } from '@/module/FeatureHost';
import type { ScheduledCall } from '@/services/member/careManagement';
import { layouts } from './screens';

interface CareManagementParams {
  screen?: 'careManagement' | 'scheduler';
  /** The call that "scheduler" reschedules. */
  appointmentId?: string;
  appointmentData?: ScheduledCall;
  comingFromDashboard?: boolean;
}

export default function CareManagementContainer({ screen, ...params }: CareManagementParams) {
  return (
    <FeatureHost
      name="CareManagement"
      layouts={layouts}
      link={{}}
      layoutOf={() => 'digital'}
      screen={screen}
      params={params}
    />
  );
}
