import { formatDate } from '@/format/formatDate';
import { fullName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { ClaimDetails } from '@/services/member/claims';
import { fill } from '@/texts/fill';
import { RecordHeading } from './RecordHeading';
import { saysStatus } from './rules';

/** The heading of a claim: its status, provider, date, patient and number. */
export function ClaimHeading({ claim }: { claim: ClaimDetails['claimDetails'] }) {
  const texts = useTexts('claims');
  const language = useLanguage();
  const { status, providerName, svcFromDt, memberFname, memberLname, claimNb } = claim;
  return (
    <RecordHeading
      status={status}
      intro={saysStatus(claim) ? texts.claimStatusMessage : undefined}
      title={providerName}
      notes={[
        formatDate(svcFromDt, 'long', { language }),
        fullName({ firstName: memberFname, lastName: memberLname }),
        claimNb && fill(texts.claimNumber, { number: claimNb }),
      ]}
    />
  );
}
