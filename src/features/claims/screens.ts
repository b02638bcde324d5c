/*
 * Lists the screens of each generation as imports that run only when called. The satisfies check
 * keeps the exact names, from which GrowingVariant takes the type of the module that its records
 * open in. Because "legacy" has a claims list only, its other screens must come from another
 * generation.
 */
import type { Layouts } from '@/module/FeatureModule';

/** Claims, appeals and authorizations, by generation. */
export const layouts = {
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
    // Shared with the "frognew" generation, so a change to this form reaches both.
    submitAppeal: () => import('./current/SubmitAppeal'),
  },
  legacy: { claimsList: () => import('./older/OlderPlatformClaims') },
} satisfies Layouts;
