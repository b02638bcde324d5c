import { FeatureHost, type FeatureHostProps } from '@/framework/module/FeatureHost';
import type { Layouts } from '@/framework/module/FeatureModule';

/** Claims, appeals and authorizations, by generation. */
const layouts: Layouts = {
  frognew: {
    claimsList: () => import('./frognew/ClaimsList'),
    claimsDetail: () => import('./frognew/ClaimDetails'),
    appeals: () => import('./frognew/AppealsList'),
    appealDetail: () => import('./frognew/AppealDetails'),
    authorizations: () => import('./frognew/AuthorizationsList'),
    authorizationsDetail: () => import('./frognew/AuthorizationDetails'),
    submitClaim: () => import('./frognew/SubmitClaim'),
    submitAppeal: () => import('./frognew/SubmitAppeal'),
  },
  frog: {
    claimsList: () => import('./frog/ClaimsList'),
    claimsDetail: () => import('./frog/ClaimsDetail'),
    appealAClaimDenial: () => import('./frog/AppealAClaimDenial'),
    appeals: () => import('./frog/Appeals'),
    appealDetail: () => import('./frog/AppealDetail'),
    authorizations: () => import('./frog/Authorizations'),
    authorizationsDetail: () => import('./frog/AuthorizationsDetailView'),
  },
  legacy: { claimsList: () => import('./legacy/ClaimsList') },
};

/** Claims, appeals and authorizations, whichever of them the route is for. */
export function DigitalClaims(props: Omit<FeatureHostProps, 'name' | 'layouts'>) {
  return <FeatureHost name="Claims" layouts={layouts} {...props} />;
}
