import { withScreen } from '@/module/withScreen';

export const routes = {
  careManagement: withScreen(
    () => import('./CareManagementContainer'),
    () => import('./landing/CareManagement'),
  ),
};
