import { DigitalClaims } from './DigitalClaims';
import { getClaimsLayout } from './layoutRules';

const detail = { layout: 'frog', screen: 'claimsDetail' };
const appeal = { layout: 'frog', screen: 'appealAClaimDenial' };

interface ClaimsDetailParams {
  claimId: string;
  /** The day on which the plan received an appeal. */
  appealedDate?: string | null;
  /** Opens the member's appeal of this claim, with what they have already written. */
  isAppealed?: boolean;
}

/** A single claim, for members who aren't on the digital platform. */
export default function ClaimsDetailContainer({ isAppealed, ...claim }: ClaimsDetailParams) {
  return <DigitalClaims link={isAppealed ? appeal : detail} layoutOf={getClaimsLayout} params={claim} />;
}
