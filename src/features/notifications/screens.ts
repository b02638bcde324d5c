import type { Layouts } from '@/module/FeatureModule';

/** No page of the app opens the last three, only links from the plan's support. */
export const layouts = {
  frog: {
    notifications: () => import('./Notifications'),
    notificationsView: () => import('./older/NotificationsView'),
    notificationsPage: () => import('./older/NotificationsPage'),
    deviceInfo: () => import('./older/DeviceInfoScreen'),
  },
} satisfies Layouts;
