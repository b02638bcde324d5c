/*
 * Loads one claim by its id and shows it with the actions a member can take on it. `useAnswer`
 * supplies the state and the answer, `claimIn` takes the claim out of that answer, and the same
 * claim feeds both the body and the buttons at the bottom.
 */
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { claimCalls } from '../calls/claimCalls';
import { ClaimActions } from '../details/ClaimActions';
import { claimIn } from '../details/claimIn';
import type { layouts } from '../screens';
import { claims } from '../state';
import { OlderClaimBody } from './claim/OlderClaimBody';

interface ClaimsDetailProps {
  claimId: string;
  appealedDate?: string | null;
}

export default function ClaimsDetail({ claimId, appealedDate }: ClaimsDetailProps) {
  const texts = useTexts('claims');
  const { navigate } = useModule<typeof layouts.frog>();
  const { state, answer, retry } = useAnswer(claims, claimCalls.getClaimDetails, { claimid: claimId });
  // An answer may arrive without a claim in it. The page state then turns from 'shown' into
  // 'failed', so the member isn't left with an empty page.
  const claim = claimIn(answer);
  const appeal = () =>
    navigate('appealAClaimDenial', { claimId, provider: claim?.claimDetails.providerName ?? null });
  return (
    <>
      <AppHeader text={texts.details} />
      <Screen bottom={claim ? <ClaimActions claim={claim.claimDetails} onAppeal={appeal} /> : null}>
        <PageState state={state === 'shown' && !claim ? 'failed' : state} onRetry={retry}>
          {claim ? <OlderClaimBody claim={claim} appealedDate={appealedDate} /> : null}
        </PageState>
      </Screen>
    </>
  );
}
