import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

/** In place of what this version of the app can't draw. */
export function NotYet() {
  const { cannotShow } = useTexts('chatBot');
  return <AppText variant="note">{cannotShow}</AppText>;
}
