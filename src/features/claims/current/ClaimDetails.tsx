/*
 * Loads one claim and shows it, with the actions for it at the bottom of the screen. Two answers
 * are needed: the claim itself, and the feature's rules, which decide whether an appeal can be
 * started here. They fail separately: without the rules the claim stays readable, and a notice
 * with its own retry stands in for the way to appeal, as long as the claim can still be appealed.
 */
import { AppHeader } from '@/components/page/AppHeader';
import { MissingNotice } from '@/components/page/MissingNotice';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { claimCalls } from '../calls/claimCalls';
import { ClaimActions } from '../details/ClaimActions';
import { claimIn } from '../details/claimIn';
import { mayStillAppeal } from '../details/rules';
import type { layouts } from '../screens';
import { claims } from '../state';
import { ClaimBody } from './ClaimBody';

interface ClaimDetailsProps {
  claimId?: string;
  /** Replaces the claim's number in links, which mustn't show it. */
  encoded?: string;
}

export default function ClaimDetails({ claimId = '', encoded }: ClaimDetailsProps) {
  const texts = useTexts('claims');
  const { navigate } = useModule<typeof layouts.frognew>();
  // A set of rules that the list has already loaded will do, hence takesHeld.
  const init = useAnswer(claims, claimCalls.getClaimsInit, {}, { takesHeld: true });
  // An empty claimId is sent as null, so a link that carries just encoded doesn't ask for a claim
  // with an empty number.
  const question = { claimid: claimId || null, encoded: encoded ?? null };
  const { state, answer, retry } = useAnswer(claims, claimCalls.getClaimDetails, question);
  // An answer can arrive without a usable claim. The page then counts as failed although its state
  // is 'shown', so the member can try again instead of facing an empty screen.
  const claim = claimIn(answer);
  const rules = init.answer?.rules;
  // Passes the details along, so that SubmitAppeal can show the claim's number and last day.
  // ClaimActions gets this function only if the rules have appealClaim.
  const appeal = () => navigate('submitAppeal', { claim: claim?.claimDetails });

  return (
    <>
      <AppHeader text={texts.details} hideMenu />
      <Screen
        bottom={
          claim ? (
            <>
              {partState(init.state, rules) === 'failed' && mayStillAppeal(claim.claimDetails) ? (
                <MissingNotice askAgain={init.retry}>{texts.appealRulesMissing}</MissingNotice>
              ) : null}
              <ClaimActions claim={claim.claimDetails} onAppeal={rules?.appealClaim ? appeal : undefined} />
            </>
          ) : null
        }
      >
        <PageState state={state === 'shown' && !claim ? 'failed' : state} onRetry={retry}>
          {claim ? <ClaimBody claim={claim} /> : null}
        </PageState>
      </Screen>
    </>
  );
}
