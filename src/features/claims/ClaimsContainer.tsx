import { useSelector } from 'react-redux';
import type { LinkedLayout } from '@/module/FeatureHost';
import { DigitalClaims } from './DigitalClaims';
import { getClaimsLayout } from './layoutRules';

/** What else than the list the route can open. */
const SCREENS: Readonly<Record<string, string>> = {
  fileAnAppeal: 'submitAppeal',
  submitClaim: 'submitClaim',
  claimsDetail: 'claimsDetail',
};

interface ClaimsParams extends LinkedLayout {
  /** The claim that "claimsDetail" shows, as a message may know it. */
  claimId?: string;
  encoded?: string;
}

export default function ClaimsContainer({ layout, screen = '', claimId, encoded }: ClaimsParams) {
  const isOlderPlatform = useSelector(getClaimsLayout) === 'legacy';
  // There one claim shows as on the oldest pages.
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
