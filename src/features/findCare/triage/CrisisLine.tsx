import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useCall } from '@/components/outside/useCall';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

/** For members who look for help with their mind because they can't wait. */
export function CrisisLine() {
  const { footerDisclaimer, crisisCall, crisisNumber } = useTexts('behavioralhealth');
  const call = useCall();
  return (
    <MessageBanner level="warning" link={{ title: crisisCall, onPress: () => call(crisisNumber) }}>
      <AppText>{footerDisclaimer}</AppText>
    </MessageBanner>
  );
}
