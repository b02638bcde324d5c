import ComingSoonPage from '@/module/ComingSoonPage';
import type { ScheduledCall } from '@/services/member/careManagement';

interface SchedulerProps {
  /** The call that moves to another time, by its number or whole. */
  appointmentId?: string;
  appointmentData?: ScheduledCall;
}

/** The day and time of a call. */
export default function Scheduler(_props: SchedulerProps) {
  return <ComingSoonPage />;
}
