import { DigitalClaims } from './DigitalClaims';
import { getClaimsLayout } from './layoutRules';

const detail = { layout: 'frog', screen: 'claimsDetail' };

interface ClaimsDetailParams {
  claimId: string;
  /** The day on which the plan received an appeal. */
  appealedDate?: string | null;
}

/** One claim of a member off the digital platform. */
export default function ClaimsDetailContainer(claim: ClaimsDetailParams) {
  return <DigitalClaims link={detail} layoutOf={getClaimsLayout} params={{ ...claim }} />;
}
