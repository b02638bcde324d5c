/*
 * Explains how to appeal on paper and offers the form through FormPage. Opened from a claim, it
 * shows a card with the provider, number, patient, date of service and last day to appeal, for the
 * member to copy. Opened without one, it adds the general time limit and the urgent procedure to
 * the text instead, since no particular deadline is known.
 */
import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Facts } from '@/components/text/Facts';
import { formatDate } from '@/format/formatDate';
import { fullName } from '@/format/people';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { ClaimDetails } from '@/services/member/claims';
import { fill } from '@/texts/fill';
import { holdsIn, law } from '@/texts/law';
import { FormPage } from './forms/FormPage';

interface SubmitAppealProps {
  /** The claim to appeal, so that the member needn't copy its number. */
  claim?: ClaimDetails['claimDetails'];
}

export default function SubmitAppeal({ claim }: SubmitAppealProps) {
  const texts = useTexts('appeals');
  const { unnamedProvider, claimPatient, claimServiceDate, appealLastDay } = useTexts('claims');
  const language = useLanguage();
  // The time limit depends on the kind of plan. It is read even when a claim is given and the text
  // doesn't use it, because hooks have to run on every render.
  const days = holdsIn(law.daysToAppeal[useSelector(getPlanKind)]);
  // Writes a day in the member's language. Both dates of a claim can be missing, so the day is
  // optional.
  const inWords = (day?: string) => formatDate(day, 'medium', { language });
  return (
    <FormPage
      form="appeal"
      file="AppealForm"
      title={texts.fileAnAppeal}
      text={[
        texts.fileAnAppealText,
        ...(claim ? [] : [fill(texts.fileAnAppealUntil, { days }), texts.fileAnAppealUrgently]),
      ].join(' ')}
      steps={texts.fileAnAppealSteps}
    >
      {claim ? (
        <Card style={{ gap: 8 }}>
          <AppText variant="bodyBold">{claim.providerName || unnamedProvider}</AppText>
          <Facts
            facts={[
              [texts.claimNumber, claim.claimNb],
              [claimPatient, fullName({ firstName: claim.memberFname, lastName: claim.memberLname })],
              [claimServiceDate, inWords(claim.svcFromDt)],
              [appealLastDay, inWords(claim.appealDeadline)],
            ]}
          />
        </Card>
      ) : null}
    </FormPage>
  );
}
