export const routes = {
  claims: () => import('./ClaimsContainer'),
  claimsDetail: () => import('./ClaimsDetailContainer'),
  appeals: () => import('./AppealsContainer'),
  authorizations: () => import('./AuthorizationsContainer'),
};
