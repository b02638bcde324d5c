/*
 * Explains how to send in a claim on paper, and fills the shared FormPage with the texts and the
 * form.
 */
import { useTexts } from '@/member/texts';
import { FormPage } from './forms/FormPage';

export default function SubmitClaim() {
  const { submitAClaim, submitAClaimText, submitAClaimSteps } = useTexts('claims');
  return (
    <FormPage
      form="claim"
      file="ClaimsForm"
      title={submitAClaim}
      text={submitAClaimText}
      steps={submitAClaimSteps}
    />
  );
}
