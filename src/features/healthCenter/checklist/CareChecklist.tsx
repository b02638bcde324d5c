import ComingSoonPage from '@/module/ComingSoonPage';

/** Everything that would do the family good this year. */
export default function CareChecklist() {
  return <ComingSoonPage />;
}
