import ComingSoonPage from '@/module/ComingSoonPage';

/** Presents the nurses who look after members. */
export default function CareManagement() {
  return <ComingSoonPage />;
}
