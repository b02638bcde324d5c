export const routes = { pendingEmailVerification: () => import('./PendingEmailVerification') };
