import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { NamedIcon } from '@/components/text/NamedIcon';
import { shortName } from '@/format/people';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';

/** An introduction to the assistant. */
export function Chatbot() {
  const texts = useTexts('support');
  const firstName = shortName(useSelector(getMemberInfo));
  return (
    <Card style={styles.card}>
      <AppText variant="heading">{texts.needHelpChatbot}</AppText>
      <View style={styles.line}>
        <NamedIcon name="LumoAvatar" size={55} />
        <AppText style={styles.bubble}>{fill(texts.chatBubbleDescription, { firstName })}</AppText>
      </View>
      <AppButton
        kind="link"
        startsLeft
        title={texts.startChatbot}
        onPress={() => NavigationService.navigate('chatView')}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 5 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 10,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: colors.listSeparatorPrimary,
  },
  bubble: { flex: 1, padding: 12, backgroundColor: colors.core1Light },
});
