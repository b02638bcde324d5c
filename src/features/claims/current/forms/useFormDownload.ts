/*
 * Prepares the download of a paper form by joining the addresses in the texts with the member's
 * contract flags.
 */
import { useSelector } from 'react-redux';
import { useDownload } from '@/components/files/useDownload';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { addressOf, type Form } from './addressOf';

/** Saves the paper form for the member's contract under this name, and opens it. */
export function useFormDownload(form: Form, title: string) {
  const { submitAClaimUrl, submitAClaimUrlHMO } = useTexts('claims');
  const { fileAnAppealUrl, nonHMOfileAnAppealUrl } = useTexts('appeals');
  const flags = useSelector(getMemberContractPlanName);
  const download = useDownload();
  // Worked out on each render, so a change of contract or language is followed by the next press.
  const address = addressOf(form, flags, {
    submitAClaimUrl,
    submitAClaimUrlHMO,
    fileAnAppealUrl,
    nonHMOfileAnAppealUrl,
  });
  // Takes no arguments, so it can serve as onPress without passing the event on.
  return () => download({ address, title, extension: 'pdf' });
}
