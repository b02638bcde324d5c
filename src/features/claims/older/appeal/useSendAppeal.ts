import { useState } from 'react';
import { useSelector } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { getCurrentSelectedContract } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { AppealAttachment } from '@/services/member/appeals';
import type { ClaimDetails } from '@/services/member/claims';
import type { StandardFailure } from '@/slices/call';
import { useOutcome } from '@/slices/useOutcome';
import { claims } from '../../state';
import { appealCase } from './appealCase';

const CONFLICT = 409;

/** Sends an appeal of this claim, and tells the member how that ended. */
export function useSendAppeal(claim: ClaimDetails['claimDetails'], onSent: () => void) {
  const texts = useTexts('claims');
  const { ok } = useTexts('general');
  const { popToTop } = useModule();
  const contractNumber = useSelector(getCurrentSelectedContract)?.contractNumber;
  const [problem, setProblem] = useState('');

  const leave = () => {
    popToTop();
    // The list may be a page of its own.
    NavigationService.navigate('claims');
  };
  const request = useOutcome(claims.actions.actionSubmitAppealRequest, {
    succeeded: () => {
      onSent();
      showAlert({
        message: (texts.appealSubmittedMsg || 'Appeal Submitted for the Claim:') + claim.claimNb,
        dismissable: false,
        buttons: [{ title: ok, onPress: leave }],
      });
    },
    failed: failure => {
      const { response } = (failure ?? {}) as Partial<StandardFailure>;
      setProblem(response?.status === CONFLICT ? texts.appealedBefore : texts.appealNotSentMessage);
    },
  });
  return {
    problem,
    send: (comments: string, attachments: readonly AppealAttachment[]) => {
      setProblem('');
      return request({
        caseDetails: [{ case: appealCase({ claim, contractNumber, comments, attachments }) }],
      });
    },
  };
}
