import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { fullName } from '@/format/people';
import { getDelegations } from '@/member/plan/contracts';
import { switchAccount } from '@/member/plan/switchAccount';
import { useTexts } from '@/member/texts';

/** Somebody who has asked for the member's help, and has had no answer yet. */
export const getInvitation = (root: object) =>
  getDelegations(root).find(({ pendingInvitation }) => pendingInvitation);

/** Whoever has a single plan of their own never sees the choice of plans, which contains the invitation. */
export function Invitation() {
  const { invitationMessage } = useTexts('interstitial');
  const person = useSelector(getInvitation);
  return (
    <LinkRow
      bold
      icon={HeartHandshake}
      title={fullName(person)}
      note={invitationMessage}
      onPress={switchAccount}
    />
  );
}
