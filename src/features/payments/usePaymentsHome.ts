import { useModule } from '@/navigation/useModule';
import type { layouts } from './screens';

/** Leads to the first payment page, even if a link opened another one. Everything above it is closed. */
export function usePaymentsHome() {
  const { layout, popToTop, returnTo } = useModule<typeof layouts.legacy>();
  return () => {
    popToTop();
    if (layout === 'legacy') returnTo('Payments');
  };
}
