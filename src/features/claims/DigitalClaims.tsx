import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { FeatureModule, type Layouts } from '@/framework/module/FeatureModule';
import type { Params } from '@/framework/module/moduleStack';
import { sendScreenView } from '@/services/analytics';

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

/** A link may ask for another generation than the member's own, and only then for any of its screens. */
export interface LinkedLayout {
  layout?: string;
  screen?: string;
}

interface DigitalClaimsProps {
  link: LinkedLayout;
  layoutOf: (root: object) => string;
  screen?: string;
  params?: Params;
}

/** The module keeps the generation and the screen that it opened with. */
export function DigitalClaims({ link, layoutOf, screen, params }: DigitalClaimsProps) {
  const { getState } = useStore<object>();
  const { name } = useRoute();
  useEffect(() => sendScreenView(name), [name]);
  const [opened] = useState(() =>
    link.layout && link.layout in layouts ? link : { layout: layoutOf(getState()), screen },
  );
  return <FeatureModule name="Claims" layouts={layouts} layout="" {...opened} params={params} />;
}
