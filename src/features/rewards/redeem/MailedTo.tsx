import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Label } from '@/components/text/Label';
import { RecordingMark } from '@/components/text/RecordingMark';
import { fullName } from '@/format/people';
import { addressLines } from '@/member/addressLines';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import type { MemberAddress } from '@/services/member/account';

/** The name and address of the member to whom the rewards belong, as on an envelope. */
export function MailedTo({ title, address }: { title: string; address?: MemberAddress }) {
  const { noMailingAddress } = useTexts('rewards');
  const name = fullName(useSelector(getMemberInfo));
  return (
    <RecordingMark as="masked" style={styles.address}>
      <Label title={title} value={address ? `${name}\n${addressLines(address)}`.trim() : noMailingAddress} />
    </RecordingMark>
  );
}

const styles = StyleSheet.create({ address: { flexGrow: 1, flexShrink: 1 } });
