import { coming } from '@/module/coming';
import type { ScheduledCall } from '@/services/member/careManagement';

interface CareManagementParams {
  screen?: 'careManagement' | 'scheduler';
  /** The call that "scheduler" moves to another time. */
  appointmentId?: string;
  appointmentData?: ScheduledCall;
  comingFromDashboard?: boolean;
}

export const routes = { careManagement: coming<CareManagementParams>() };
