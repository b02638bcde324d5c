/*
 * Explains a claim's status in a banner and points to the appeals if the claim has one that
 * matters. The banner joins the plan's reason with the deadline for an appeal, and is left out if
 * both are empty.
 */
import { View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import type { ClaimDetails } from '@/services/member/claims';
import { fill } from '@/texts/fill';
import { isRefused, mayStillAppeal, showsAppeal } from './rules';

type Claim = ClaimDetails['claimDetails'];

/** The reason for the decision on a claim, and the outcome. */
export function Decision({ claim }: { claim: Claim }) {
  const texts = useTexts('claims');
  const language = useLanguage();
  const { status = '', statusReason, appealDeadline } = claim;
  const lastDay = formatDate(appealDeadline, 'long', { language });
  const isDenied = status.toLowerCase() === 'denied';
  const title = isDenied ? texts.whyDenied : isRefused(status) ? texts.whyPartial : texts.why;
  // Where this text is used, the claim is refused and not appealed, so only the date decides. The
  // last day itself still counts as in time.
  const limit = mayStillAppeal(claim) ? texts.appealUntil : texts.appealEnded;
  // No deadline is given without a date, for a claim that isn't refused, or once the link to the
  // appeals takes its place.
  const deadline = lastDay && isRefused(status) && !showsAppeal(claim) ? fill(limit, { date: lastDay }) : '';
  const reason = [statusReason, deadline].filter(Boolean).join('\n');
  return (
    <>
      {reason ? (
        <MessageBanner level={isDenied ? 'error' : 'info'} title={title} hideIcon>
          {reason}
        </MessageBanner>
      ) : null}
      {showsAppeal(claim) ? (
        <View>
          <AppText>{texts.appealed}</AppText>
          <AppButton
            kind="link"
            startsLeft
            title={texts.seeAppeals}
            onPress={() => NavigationService.navigate('appeals')}
          />
        </View>
      ) : null}
    </>
  );
}
