/*
 * Picks what identifies a claim out of its details and services and passes it to the heading
 * shared with appeals and authorizations, which leaves out empty notes.
 */
import { formatDate } from '@/format/formatDate';
import { fullName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { ClaimDetails } from '@/services/member/claims';
import { fill } from '@/texts/fill';
import { careIn } from './claimLines';
import { RecordHeading } from './RecordHeading';
import { saysStatus } from './rules';

/** The heading of a claim: its status and the care, then the provider, date, patient and number. */
export function ClaimHeading({ claim: { claimDetails, services } }: { claim: Required<ClaimDetails> }) {
  const texts = useTexts('claims');
  const language = useLanguage();
  const { status, providerName, svcFromDt, memberFname, memberLname, claimNb } = claimDetails;
  // Empty if no service has a name or code. Then the provider moves up to the title and its note
  // becomes empty too, so that it isn't named twice.
  const care = careIn(services);
  return (
    <RecordHeading
      status={status}
      intro={saysStatus(claimDetails) ? texts.claimStatusMessage : undefined}
      title={care || providerName}
      notes={[
        care && providerName,
        formatDate(svcFromDt, 'long', { language }),
        fullName({ firstName: memberFname, lastName: memberLname }),
        claimNb && fill(texts.claimNumber, { number: claimNb }),
      ]}
    />
  );
}
