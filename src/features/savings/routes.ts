import { withScreen } from '@/module/withScreen';

export const routes = {
  hsa: withScreen(
    () => import('./HsaContainer'),
    () => import('./current/FinancialSummary'),
    () => import('./older/Hsa'),
  ),
};
