import MailCheck from 'lucide-react-native/icons/mail-check';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { dashboard } from '@/member/dashboard';
import { emailCheck } from '@/member/emailCheck';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

/**
 * Members are told about replies by email, so without a confirmed address, this links to the page for confirming it.
 */
export function EmailCheck() {
  const texts = useTexts('messageCenter');
  const { email = '', verified } = useSelector((root: object) => dashboard.read(root).config?.email) ?? {};
  if (verified !== false || !email) return null;
  const confirm = () => {
    const { name, params } = emailCheck(email);
    NavigationService.navigate(name, params);
  };
  return (
    <RowCard>
      <LinkRow icon={MailCheck} title={texts.confirmEmail} note={texts.confirmEmailNote} onPress={confirm} />
    </RowCard>
  );
}
