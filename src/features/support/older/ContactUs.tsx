import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { AppHeader } from '@/components/page/AppHeader';
import { ColorStrip } from '@/components/page/ColorStrip';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { AssistantLink } from '../contact/AssistantLink';
import { PhoneBlock } from '../contact/PhoneBlock';

/** The ways to contact the plan for members on the older platform. */
export default function ContactUs() {
  const texts = useTexts('support');
  const isCaregiver = useSelector(getCaregiverStatus);
  return (
    <>
      <AppHeader title="mailingSupport" hideMenu />
      <ColorStrip thickness={4} />
      <Screen>
        <EmergencyCard hasNurse />
        <Card style={styles.phones}>
          <PhoneBlock />
          <AssistantLink />
        </Card>
        <Card>
          <AppText variant="bodyBold">{texts.mailAddress}</AppText>
          <AppText>{texts.mailDesc}</AppText>
          <AppText selectable>{[texts.pellarHelath, texts.poBox, texts.mailAddZip].join('\n')}</AppText>
        </Card>
        {/* Caregivers can't use the member's messages. */}
        {isCaregiver ? null : (
          <Card>
            <AppText variant="bodyBold">{texts.online}</AppText>
            <AppText>{texts.secureQuestion}</AppText>
            <AppButton
              kind="link"
              startsLeft
              title={texts.sendMessage}
              onPress={() => NavigationService.navigate('messageCenter')}
            />
          </Card>
        )}
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ phones: { gap: 10, paddingBottom: 0 } });
