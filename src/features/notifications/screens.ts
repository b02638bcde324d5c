import type { Layouts } from '@/module/FeatureModule';

/** Nothing in the app leads to the last three: links of the plan's support do. */
export const layouts = {
  frog: {
    notifications: () => import('./Notifications'),
    notificationsView: () => import('./older/NotificationsView'),
    notificationsPage: () => import('./older/NotificationsPage'),
    deviceInfo: () => import('./older/DeviceInfoScreen'),
  },
} satisfies Layouts;
