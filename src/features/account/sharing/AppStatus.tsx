/*
 * Turns an app's status into an icon, a colour and a word, for the card in the list and for the
 * app's own page.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleSlash from 'lucide-react-native/icons/circle-slash';
import { Icon } from '@/components/text/Icon';
import { Mark } from '@/components/text/Mark';
import { useTexts } from '@/member/texts';
import type { OutsideApp } from '@/services/member/account';
import { colors } from '@/themes/colors';
import { isStopped } from './stopRequests';

/** Says whether an app reads the member's data. */
export function AppStatus({ app }: { app: OutsideApp }) {
  const texts = useTexts('myAccount');
  // Whatever isn't stopped or expired counts as active, even a missing status. So `status` is one
  // of three words, each of which is also the key of its text.
  const status = isStopped(app) ? app.Status : 'active';
  const isActive = status === 'active';
  const color = isActive ? colors.core3Standard : colors.labelSecondary;
  const icon = <Icon of={isActive ? CircleCheck : CircleSlash} size={16} color={color} />;
  return (
    <Mark icon={icon} color={color}>
      {texts[status]}
    </Mark>
  );
}
