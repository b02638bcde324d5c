/*
 * Shows one claim in two steps: the feature's rules are asked for first, then the claim itself.
 * The rules decide together with the claim whether the appeal button is offered, while the
 * question button needs just the claim. If the rules can't be had, the claim is still asked for
 * and shown without the appeal button.
 */
import { AppButton } from '@/components/AppButton';
import { AppHeader } from '@/components/AppHeader';
import { PageState } from '@/components/PageState';
import { Screen } from '@/components/Screen';
import { useModule } from '@/framework/module/useModule';
import { NavigationService } from '@/navigation/NavigationService';
import { useTexts } from '@/session/texts';
import { mayStillAppeal } from '../details/rules';
import { claimCalls } from '../slice/claimCalls';
import { claims } from '../state';
import { useAnswer } from '../useAnswer';
import { ClaimBody } from './ClaimBody';

interface ClaimDetailsProps {
  claimId?: string;
  /** Stands for the claim's number in links that must not show it. */
  encoded?: string;
}

export default function ClaimDetails({ claimId = '', encoded }: ClaimDetailsProps) {
  const texts = useTexts('claims');
  const { navigate } = useModule();
  const init = useAnswer(claims, claimCalls.getClaimsInit, {});
  const question = { claimid: claimId || null, encoded: encoded ?? null };
  // While the rules load there is no question, which holds the claim's request back; any other
  // state lets it go, a failure too.
  const { state, answer, retry } = useAnswer(
    claims,
    claimCalls.getClaimDetails,
    init.state === 'loading' ? undefined : question,
  );
  const claim = answer?.data;
  const offersAppeal =
    Boolean(init.answer?.rules?.appealClaim) && claim && mayStillAppeal(claim.claimDetails);
  // The number is read from the answer, as a page opened by `encoded` may have no `claimId`.
  const ask = () =>
    NavigationService.open('messageCenter', {
      screen: 'composeMail',
      topicKey: 'Claim Status',
      claimNumber: claim?.claimDetails.claimNb,
    });

  return (
    <>
      <AppHeader text={texts.details} hideMenu />
      <Screen
        bottom={
          claim ? (
            <>
              {offersAppeal ? (
                <AppButton title={texts.appealClaim} onPress={() => navigate('submitAppeal')} />
              ) : null}
              <AppButton kind="outlined" title={texts.askQuestion} onPress={ask} />
            </>
          ) : null
        }
      >
        <PageState state={state} onRetry={retry}>
          {claim ? <ClaimBody claim={claim} /> : null}
        </PageState>
      </Screen>
    </>
  );
}
