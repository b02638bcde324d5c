import ComingSoonPage from '@/module/ComingSoonPage';

/** Rewards of members on Medicare. */
export default function HealthyRewards() {
  return <ComingSoonPage />;
}
