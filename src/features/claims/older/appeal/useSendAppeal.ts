/*
 * Sends an appeal through the shared `useSending` and adds what is particular to appeals: the
 * content, the messages and where each outcome leads. A member who is still on the form gets
 * `succeeded` or `failed`, and one who has left gets an alert from `left`.
 */
import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useSending } from '@/components/form/useSending';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { AppealAttachment } from '@/services/member/appeals';
import type { ClaimDetails } from '@/services/member/claims';
import { isPlanEntered } from '@/session/settings';
import type { StandardFailure } from '@/slices/call';
import { claims } from '../../state';
import { appealCase } from './appealCase';

const CONFLICT = 409;

/**
 * A failure without a response, such as a lost connection, gives 0, which is no HTTP status and so
 * never equals `CONFLICT`.
 */
const statusOf = (failure: unknown) =>
  (failure as Partial<StandardFailure> | undefined)?.response?.status ?? 0;

interface SendAppeal {
  claimId: string;
  claim: ClaimDetails['claimDetails'];
  isWritten: boolean;
  /**
   * The text is kept on the device but files aren't, so leaving the form would lose them.
   */
  hasFiles: boolean;
  onSent: () => void;
}

/** Sends an appeal of this claim, and shows the member the outcome. */
export function useSendAppeal({ claimId, claim, isWritten, hasFiles, onSent }: SendAppeal) {
  const texts = useTexts('claims');
  const { ok } = useTexts('general');
  const { popToTop } = useModule();
  const { getState } = useStore<object>();
  // Taken while the form is open, so that `left` can compare it with the plan that is open when
  // the answer comes.
  const contractNumber = useSelector(getCurrentSelectedContract)?.contractNumber;
  const [hasAppealed, setAppealed] = useState(false);
  const sent = (texts.appealSubmittedMsg || 'Appeal Submitted for the Claim:') + claim.claimNb;

  const leave = () => {
    popToTop();
    // The list may be on another route.
    NavigationService.returnTo('claims');
  };
  const words = { sent, refused: texts.appealNotSent, unknown: texts.appealUnknown };
  const sending = useSending(claims.actions.actionSubmitAppealRequest, {
    isWritten,
    isOnlyHere: hasFiles,
    words,
    // They find their text when they return, unless it was sent.
    left: end => {
      if (end === 'sent') return showAlert({ message: sent });
      const goBack = () => NavigationService.navigate('claimsDetail', { claimId, isAppealed: true });
      const way = [
        { title: ok, cancels: true },
        { title: texts.backToAppeal, onPress: goBack },
      ];
      // Another plan may be open or opening by now.
      const isInPlan =
        isPlanEntered(getState()) &&
        getCurrentSelectedContract(getState())?.contractNumber === contractNumber;
      // The way back opens a claim of the plan that the appeal was written in. In another plan the
      // alert only tells the outcome.
      showAlert({ message: words[end], buttons: isInPlan ? way : undefined });
    },
    // The alert can't be dismissed, so OK is the one way on, and it leaves the form for the claims
    // list.
    succeeded: () => {
      onSent();
      showAlert({ message: sent, dismissable: false, buttons: [{ title: ok, onPress: leave }] });
    },
    // Set anew by each failure: a 409 makes it true, and a 500 after that makes it false again.
    failed: (_end, failure) => setAppealed(statusOf(failure) === CONFLICT),
  });
  return {
    ...sending,
    /** The plan already has an appeal of this claim, possibly this one. */
    hasAppealed,
    send: (comments: string, attachments: readonly AppealAttachment[]) =>
      sending.send({
        caseDetails: [{ case: appealCase({ claim, contractNumber, comments, attachments }) }],
      }),
  };
}
