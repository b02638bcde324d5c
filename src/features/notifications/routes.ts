/**
 * Loads the page for pushNotifications only when the route asks for it.
 */
export const routes = { pushNotifications: () => import('./PushNotificationsContainer') };
