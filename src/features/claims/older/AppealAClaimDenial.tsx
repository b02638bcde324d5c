import { useState } from 'react';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { claimCalls } from '../calls/claimCalls';
import { claimIn } from '../details/claimIn';
import { claims } from '../state';
import { AppealForm } from './appeal/AppealForm';

interface AppealAClaimDenialProps {
  claimId: string;
  provider?: string | null;
}

/** An appeal of a certain claim, even if the slice holds another one meanwhile. */
export default function AppealAClaimDenial({ claimId, provider }: AppealAClaimDenialProps) {
  const { appealClaim, unnamedProvider } = useTexts('claims');
  const question = { claimid: claimId };
  const { state, answer, retry } = useAnswer(claims, claimCalls.getClaimDetails, question, {
    takesHeld: true,
  });
  // Kept here, so that other requests about claims don't remove the form while the member is writing.
  const found = claimIn(answer)?.claimDetails;
  const [claim, setClaim] = useState(found);
  if (!claim && found) setClaim(found);
  // The list below then mentions the appeal.
  if (claim)
    return (
      <AppealForm
        claimId={claimId}
        claim={claim}
        provider={provider || claim.providerName || unnamedProvider}
        onSent={retry}
      />
    );
  return (
    <>
      <AppHeader text={appealClaim} hideMenu />
      <Screen>
        <PageState state={state === 'shown' ? 'failed' : state} onRetry={retry} />
      </Screen>
    </>
  );
}
