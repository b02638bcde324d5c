import ComingSoonPage from '@/module/ComingSoonPage';

/** What the member has earned and what became of it. */
export default function RewardsHistory() {
  return <ComingSoonPage />;
}
