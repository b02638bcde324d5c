import ComingSoonPage from '@/module/ComingSoonPage';

/** What is next for the member’s health. */
export default function CareLaunchpad() {
  return <ComingSoonPage />;
}
