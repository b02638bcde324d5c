import ComingSoonPage from '@/module/ComingSoonPage';

/** Everything that earns points. */
export default function RewardsActivities() {
  return <ComingSoonPage />;
}
