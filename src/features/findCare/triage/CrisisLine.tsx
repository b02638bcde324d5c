import { MessageBanner } from '@/components/feedback/MessageBanner';
import { handleCall } from '@/components/outside/handleCall';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

/** For members who look for help with their mind because they can't wait. */
export function CrisisLine() {
  const { footerDisclaimer, crisisCall, crisisNumber } = useTexts('behavioralhealth');
  const { callFromPhone, cancel } = useTexts('login');
  const call = () => handleCall(crisisNumber, { message: callFromPhone, close: cancel });
  return (
    <MessageBanner level="warning" link={{ title: crisisCall, onPress: call }}>
      <AppText>{footerDisclaimer}</AppText>
    </MessageBanner>
  );
}
