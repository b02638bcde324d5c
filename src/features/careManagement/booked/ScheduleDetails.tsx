import ComingSoonPage from '@/module/ComingSoonPage';

/** The call as the plan has it. */
export default function ScheduleDetails() {
  return <ComingSoonPage />;
}
