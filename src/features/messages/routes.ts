export const routes = { messageCenter: () => import('./MessageCenterContainer') };
