import ComingSoonPage from '@/module/ComingSoonPage';

/** Turns what the member has earned into a gift card. */
export default function RewardsRedemption() {
  return <ComingSoonPage />;
}
