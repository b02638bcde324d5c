/*
 * Offers an appeal against a claim and a question about it. Each has its own condition, so a
 * member may see both, one or neither.
 */
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import type { ClaimDetails } from '@/services/member/claims';
import { AskButton } from './AskButton';
import { mayStillAppeal } from './rules';

interface ClaimActionsProps {
  claim: ClaimDetails['claimDetails'];
  /** Omitted if this member can't appeal to the plan. */
  onAppeal?: () => void;
}

/** What a member can do about a claim. */
export function ClaimActions({ claim, onAppeal }: ClaimActionsProps) {
  const { appealClaim } = useTexts('claims');
  const isLooking = useSelector(mayOnlyLook);
  // The appeal needs a handler, a member who may do more than look, and a refused claim still in
  // time and not yet appealed. The question button hides itself from caregivers.
  return (
    <>
      {onAppeal && !isLooking && mayStillAppeal(claim) ? (
        <AppButton title={appealClaim} onPress={onAppeal} />
      ) : null}
      <AskButton claimNumber={claim.claimNb} patient={[claim.memberFname, claim.memberLname]} />
    </>
  );
}
