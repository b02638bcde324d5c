/*
 * Shows a banner with the reason for the decision and, below it, a note when the claim was
 * appealed. The two are independent: either can appear without the other.
 */
import { AppText } from '@/components/AppText';
import { MessageBanner } from '@/components/MessageBanner';
import { formatDate } from '@/format/formatDate';
import type { ClaimDetails } from '@/services/member/claims';
import { useTexts } from '@/session/texts';
import { useLanguage } from '@/session/useLanguage';
import { statusColor } from '../../status';
import { isRefused, mayStillAppeal, showsAppeal } from './rules';

type Claim = ClaimDetails['claimDetails'];

/** Why the claim was decided as it was, and what came of it. */
export function Decision({ claim }: { claim: Claim }) {
  const texts = useTexts('claims');
  const language = useLanguage();
  const { status = '', statusReason, appealDeadline } = claim;
  const lastDay = formatDate(appealDeadline, 'long', { language });
  // Letter case is ignored here, so `Denied` and `DENIED` both count.
  const isDenied = status.toLowerCase() === 'denied';
  // Denied is tested first; the title for partial refusals is left for the other refused statuses.
  const title = isDenied ? texts.whyDenied : isRefused(status) ? texts.whyPartial : texts.why;
  // The second entry is falsy without a day to name, and is dropped before joining.
  const sentences = [
    statusReason,
    mayStillAppeal(claim) && lastDay && texts.appealUntil.replace('[date]', lastDay),
  ];
  return (
    <>
      {statusReason ? (
        <MessageBanner level={isDenied ? 'error' : 'info'} title={title} hideIcon>
          {sentences.filter(Boolean).join('\n')}
        </MessageBanner>
      ) : null}
      {showsAppeal(claim) ? (
        <AppText centered color={statusColor('denied')}>
          {texts.appealed}
        </AppText>
      ) : null}
    </>
  );
}
