/*
 * Stands in for the task list while there are no tasks, with a title and up to two links that open
 * web pages inside the app. The link titles come from the onboarding texts, the addresses from the
 * dashboard's.
 */
import CloudOff from 'lucide-react-native/icons/cloud-off';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { BoldText } from '@/components/text/BoldText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

/**
 * Tells new members that their first tasks aren't available yet, and what they can do on the plan's website until then.
 */
export function UBYPUnavailable() {
  const texts = useTexts('unBoxYourPlan');
  const { ubypBeginAssessmentLink, ubypRegisterLink } = useTexts('dashboard');
  // A link whose address is empty is left out, since it would open nothing. With both empty, only
  // the icon and title remain.
  const link = (title: string, responseURL: string) =>
    responseURL ? (
      <AppButton
        kind="smallLink"
        title={title}
        onPress={() => NavigationService.navigate('WebViewPage', { responseURL })}
      />
    ) : null;
  return (
    <View style={styles.notice}>
      <Icon of={CloudOff} size={40} />
      <BoldText>{texts.ubypUnavailableTitle}</BoldText>
      {link(texts.surveyOnWeb, ubypBeginAssessmentLink)}
      {link(texts.registerOnWeb, ubypRegisterLink)}
    </View>
  );
}

const styles = StyleSheet.create({ notice: { alignItems: 'center', gap: 10 } });
