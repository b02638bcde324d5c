import ComingSoonPage from '@/module/ComingSoonPage';

/** Where the gift card goes, and how the member changes that. */
export default function ChangeAddress() {
  return <ComingSoonPage />;
}
