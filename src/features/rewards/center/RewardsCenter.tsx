import ComingSoonPage from '@/module/ComingSoonPage';

/** What the member has earned, what it is worth, and how to earn more. */
export default function RewardsCenter() {
  return <ComingSoonPage />;
}
