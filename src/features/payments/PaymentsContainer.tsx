import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';

const layoutOf = () => 'digital';

/** Premiums: what is due, paying it, and what was paid. */
export default function PaymentsContainer({ layout, screen }: LinkedLayout) {
  return <FeatureHost name="Payments" layouts={layouts} link={{ layout, screen }} layoutOf={layoutOf} />;
}
