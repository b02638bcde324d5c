import { useSelector } from 'react-redux';
import type { LinkedLayout } from '@/module/FeatureHost';
import { DigitalClaims } from './DigitalClaims';
import { getClaimsLayout } from './layoutRules';

/** The screens that the route can open instead of the list. */
const SCREENS: Readonly<Record<string, string>> = {
  fileAnAppeal: 'submitAppeal',
  submitClaim: 'submitClaim',
  claimsDetail: 'claimsDetail',
};

interface ClaimsParams extends LinkedLayout {
  /** Identifies the claim for "claimsDetail", in the form that messages use. */
  claimId?: string;
  encoded?: string;
}

export default function ClaimsContainer({ layout, screen = '', claimId, encoded }: ClaimsParams) {
  const isOlderPlatform = useSelector(getClaimsLayout) === 'legacy';
  // Members of the older platform see a single claim on the oldest pages.
  const ownLayout = isOlderPlatform && screen === 'claimsDetail' ? 'frog' : undefined;
  return (
    <DigitalClaims
      link={{ layout: layout ?? ownLayout, screen }}
      layoutOf={getClaimsLayout}
      screen={SCREENS[screen]}
      params={{ claimId, encoded }}
    />
  );
}
