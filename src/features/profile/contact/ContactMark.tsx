import { AppText } from '@/components/text/AppText';
import { StateMark } from '@/components/text/StateMark';
import { useTexts } from '@/member/texts';

/** Whether the contact is confirmed as the member's own. */
export function ContactMark({ needsCode, isConfirmed }: { needsCode: boolean; isConfirmed: boolean }) {
  const { confirmed, notConfirmed, needsNoCode } = useTexts('myAccount');
  if (!needsCode) return <AppText variant="note">{needsNoCode}</AppText>;
  return (
    <StateMark is={isConfirmed ? 'good' : 'waiting'}>{isConfirmed ? confirmed : notConfirmed}</StateMark>
  );
}
