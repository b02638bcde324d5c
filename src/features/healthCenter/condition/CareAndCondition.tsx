import ComingSoonPage from '@/module/ComingSoonPage';

/** Mental well-being, and living with a condition. */
export default function CareAndCondition() {
  return <ComingSoonPage />;
}
