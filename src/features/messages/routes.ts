/*
 * Defines the messageCenter route, whose two modules are imported lazily.
 */
import { withScreen } from '@/module/withScreen';

export const routes = {
  messageCenter: withScreen(
    () => import('./MessageCenterContainer'),
    () => import('./folders/MessageCenter'),
  ),
};
