import { withScreen } from '@/module/withScreen';

export const routes = {
  SupportScreen: withScreen(
    () => import('./SupportContainer'),
    () => import('./current/Support'),
  ),
};
