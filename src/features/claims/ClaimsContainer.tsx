import { useSelector } from 'react-redux';
import type { LinkedLayout } from '@/module/FeatureHost';
import ClaimsDetailContainer from './ClaimsDetailContainer';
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
  // One claim has a page of its own there.
  if (isOlderPlatform && !layout && screen === 'claimsDetail' && claimId)
    return <ClaimsDetailContainer claimId={claimId} />;
  return (
    <DigitalClaims
      link={{ layout, screen }}
      layoutOf={getClaimsLayout}
      screen={SCREENS[screen]}
      params={{ claimId, encoded }}
    />
  );
}
