import { FeatureHost, type FeatureHostProps } from '@/module/FeatureHost';
import type { Layouts } from '@/module/FeatureModule';

/** Claims, appeals and authorizations, by generation. */
const layouts: Layouts = {
  frognew: {
    claimsList: () => import('./current/ClaimsList'),
    claimsDetail: () => import('./current/ClaimDetails'),
    appeals: () => import('./current/AppealsList'),
    appealDetail: () => import('./current/AppealDetails'),
    authorizations: () => import('./current/AuthorizationsList'),
    authorizationsDetail: () => import('./current/AuthorizationDetails'),
    submitClaim: () => import('./current/SubmitClaim'),
    submitAppeal: () => import('./current/SubmitAppeal'),
  },
  frog: {
    claimsList: () => import('./older/ClaimsList'),
    claimsDetail: () => import('./older/ClaimsDetail'),
    appealAClaimDenial: () => import('./older/AppealAClaimDenial'),
    appeals: () => import('./older/Appeals'),
    appealDetail: () => import('./older/AppealDetail'),
    authorizations: () => import('./older/Authorizations'),
    authorizationsDetail: () => import('./older/AuthorizationsDetailView'),
  },
  legacy: { claimsList: () => import('./older/OlderPlatformClaims') },
};

/** Claims, appeals and authorizations, whichever of them the route is for. */
export function DigitalClaims(props: Omit<FeatureHostProps, 'name' | 'layouts'>) {
  return <FeatureHost name="Claims" layouts={layouts} {...props} />;
}
