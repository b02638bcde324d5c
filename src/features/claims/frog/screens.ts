import type { Screens } from '@/framework/module/FeatureModule';

const claimsList = () => import('../frognew/ClaimsList');
const claimsDetail = () => import('../frognew/ClaimDetails');
const submitClaim = () => import('../frognew/SubmitClaim');
const submitAppeal = () => import('../frognew/SubmitAppeal');

/** The claims of members off the digital platform. */
export const legacy: Screens = { claimsList, claimsDetail, submitClaim, submitAppeal };

/** Medicare members and those off the digital platform see their appeals and authorizations on these. */
export const frog: Screens = {
  ...legacy,
  appeals: () => import('../frognew/AppealsList'),
  appealDetail: () => import('../details/AppealDetails'),
  authorizations: () => import('../frognew/AuthorizationsList'),
  authorizationsDetail: () => import('../details/AuthorizationDetails'),
};
