import ComingSoonPage from '@/module/ComingSoonPage';

/** Which number the nurse calls, and what about. */
export default function PhoneDetails() {
  return <ComingSoonPage />;
}
