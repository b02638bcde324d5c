/*
 * Ties each route to imports that run only when called, so a screen's code isn't loaded by reading
 * this table. The lists also hand their screens to withScreen.
 */
import { withScreen } from '@/module/withScreen';

export const routes = {
  claims: withScreen(
    () => import('./ClaimsContainer'),
    () => import('./current/ClaimsList'),
    () => import('./older/OlderPlatformClaims'),
  ),
  claimsDetail: () => import('./ClaimsDetailContainer'),
  appeals: withScreen(
    () => import('./AppealsContainer'),
    () => import('./current/AppealsList'),
  ),
  authorizations: withScreen(
    () => import('./AuthorizationsContainer'),
    () => import('./current/AuthorizationsList'),
  ),
};
