/*
 * Ties the deductibles route to three screens, each imported only on demand.
 */
import { withScreen } from '@/module/withScreen';

export const routes = {
  deductibles: withScreen(
    () => import('./AccumulatorsContainer'),
    () => import('./current/PlanUsage'),
    () => import('./older/LegacyDeductibles'),
  ),
};
