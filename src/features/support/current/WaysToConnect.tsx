import Flag from 'lucide-react-native/icons/flag';
import Mail from 'lucide-react-native/icons/mail';
import MessageSquare from 'lucide-react-native/icons/message-square';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { colors } from '@/themes/colors';
import { AssistantLink } from '../contact/AssistantLink';
import { ContactBlock } from '../contact/ContactBlock';
import { InAppLink } from '../contact/InAppLink';
import { PhoneBlock } from '../contact/PhoneBlock';
import { useContactWords } from '../contact/useContactWords';

/** The ways to contact the plan: by phone, in the app and by mail. */
export function WaysToConnect({ takesReports = true }) {
  const texts = useTexts('support');
  const words = useContactWords();
  const isCaregiver = useSelector(getCaregiverStatus);
  return (
    <Card style={styles.card}>
      <AppText variant="heading">{words('waysToConnect')}</AppText>
      <PhoneBlock />
      <View>
        <AssistantLink />
        {/* Caregivers can't use the member's messages. */}
        {isCaregiver ? null : (
          <InAppLink
            icon={MessageSquare}
            title={texts.messageTitle}
            note={texts.messageNote}
            onPress={() => NavigationService.navigate('messageCenter')}
          />
        )}
        {takesReports ? (
          <InAppLink
            icon={Flag}
            title={texts.feedbackButton}
            note={texts.feedbackDesc}
            onPress={() =>
              NavigationService.navigate('feedbackTool', { screen: 'verifyScreenshot', imageData: '' })
            }
          />
        ) : null}
        <View style={styles.mail}>
          <ContactBlock icon={Mail} title={words('mailingAddress')}>
            <AppText>{words('mailingAddressDescription')}</AppText>
            <AppText selectable style={styles.address}>
              {`${words('companyName')}\n${words('poboxlabel')}\n${words('cityStateLabel')} ${words('zipCodeLabel')}`}
            </AppText>
          </ContactBlock>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  mail: { paddingTop: 15, borderTopWidth: 1, borderTopColor: colors.listSeparatorPrimary },
  address: { marginTop: 5 },
});
