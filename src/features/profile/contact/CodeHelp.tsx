import MailSearch from 'lucide-react-native/icons/mail-search';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

const SIGNS = { email: MailSearch, text: MessageSquareText };

const Way = ({ icon, title, note }: { icon: Drawing; title: string; note: string }) => (
  <View style={styles.way}>
    <Icon of={icon} size={22} color={colors.iconPrimary} />
    <View style={styles.texts}>
      <AppText variant="bodyBold">{title}</AppText>
      <PhoneText variant="note">{note}</PhoneText>
    </View>
  </View>
);

/** Other options for members whose code didn't work or didn't arrive. */
export function CodeHelp({ channel }: { channel: keyof typeof SIGNS }) {
  const texts = useTexts('myAccount');
  return (
    <>
      <SectionHeading title={texts.stillStuck} />
      <RowCard>
        <Way icon={SIGNS[channel]} {...texts.codeMissing[channel]} />
        <Way icon={Phone} title={texts.talkToPerson} note={texts.talkToPersonNote} />
      </RowCard>
    </>
  );
}

const styles = StyleSheet.create({
  way: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  texts: { flex: 1 },
});
