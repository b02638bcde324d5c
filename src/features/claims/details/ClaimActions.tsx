import { AppButton } from '@/components/AppButton';
import { NavigationService } from '@/navigation/NavigationService';
import type { ClaimDetails } from '@/services/member/claims';
import { useTexts } from '@/session/texts';
import { mayStillAppeal } from './rules';

interface ClaimActionsProps {
  claim: ClaimDetails['claimDetails'];
  /** Left out where the plan takes no appeals through the app. */
  onAppeal?: () => void;
}

/** What a member can do about a claim. */
export function ClaimActions({ claim, onAppeal }: ClaimActionsProps) {
  const texts = useTexts('claims');
  const ask = () =>
    NavigationService.open('messageCenter', {
      screen: 'composeMail',
      topicKey: 'Claim Status',
      claimNumber: claim.claimNb,
    });
  return (
    <>
      {onAppeal && mayStillAppeal(claim) ? <AppButton title={texts.appealClaim} onPress={onAppeal} /> : null}
      <AppButton kind="outlined" title={texts.askQuestion} onPress={ask} />
    </>
  );
}
