import ComingSoonPage from '@/module/ComingSoonPage';

/** Programmes for members with a condition. */
export default function CarePrograms() {
  return <ComingSoonPage />;
}
