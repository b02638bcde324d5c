import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

/** Replaces templates that this version of the app doesn't support. */
export function NotYet() {
  const { cannotShow } = useTexts('chatBot');
  return <AppText variant="note">{cannotShow}</AppText>;
}
