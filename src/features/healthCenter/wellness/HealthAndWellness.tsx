import ComingSoonPage from '@/module/ComingSoonPage';

/** What members of this age and sex should have done, and films about it. */
export default function HealthAndWellness() {
  return <ComingSoonPage />;
}
