/*
 * Lays out a loaded claim from top to bottom: heading, decision, costs, services, coupons and the
 * paper form. It loads nothing itself and relies on its caller for a claim whose parts are all
 * there. Services and coupons are left out when their lists are empty.
 */
import FileDown from 'lucide-react-native/icons/file-down';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useFeedbackOnceShown } from '@/components/feedback/useFeedbackQuestion';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { ClaimDetails } from '@/services/member/claims';
import { ClaimCosts } from '../details/ClaimCosts';
import { ClaimHeading } from '../details/ClaimHeading';
import { Coupons } from '../details/Coupons';
import { claimLine } from '../details/claimLines';
import { Decision } from '../details/Decision';
import { isRefused } from '../details/rules';
import { ServiceLines } from '../details/ServiceLines';
import { useFormDownload } from './forms/useFormDownload';

/** A claim's status and the reason for it, its costs, its services, and the paper form. */
export function ClaimBody({ claim }: { claim: Required<ClaimDetails> }) {
  const texts = useTexts('claims');
  const language = useLanguage();
  // The same form that SubmitClaim offers, saved here under a different name.
  const downloadForm = useFormDownload('claim', 'ClaimForm');
  // Required promises that the lists exist, so their length can be read without a check. Fields
  // inside claimDetails can still be missing, which is why the status falls back to an empty text
  // below.
  const { claimDetails, services, claimPaid, pharmacyCoupons } = claim;
  // Nobody who has just read a refusal wants to say how they like the app.
  useFeedbackOnceShown('claimsDetail', services.length > 0 && !isRefused(claimDetails.status ?? ''));
  return (
    <>
      <ClaimHeading claim={claim} />
      <Decision claim={claimDetails} />
      <ClaimCosts claim={claimDetails} paid={claimPaid} />
      {services.length ? <ServiceLines lines={services.map(claimLine(texts, language))} startsOpen /> : null}
      {pharmacyCoupons.length ? <Coupons coupons={pharmacyCoupons} /> : null}
      <RowCard>
        <LinkRow icon={FileDown} title={texts.downloadAppeal} note={texts.oversight} onPress={downloadForm} />
      </RowCard>
    </>
  );
}
