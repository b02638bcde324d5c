import { withScreen } from '@/module/withScreen';

export const routes = {
  healthStatements: withScreen(
    () => import('./HealthStatementsContainer'),
    () => import('./HealthStatements'),
  ),
};
