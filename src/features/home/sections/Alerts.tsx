import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { BoldText } from '@/components/text/BoldText';
import { useGoToPage } from '@/links/useGoToPage';
import { useTexts } from '@/member/texts';
import { getAlerts } from '../partContents';

/** Current announcements for all members of the plan. */
export function Alerts() {
  const { learnMore } = useTexts('dashboard');
  const alerts = useSelector(getAlerts);
  const goToPage = useGoToPage();
  return (
    <View style={styles.alerts}>
      {alerts.map(({ id, title, message, link }) => (
        <MessageBanner
          key={id}
          title={title}
          link={link ? { title: learnMore, onPress: () => goToPage({ on: 'alert', link }) } : undefined}
        >
          {message ? <BoldText>{message}</BoldText> : null}
        </MessageBanner>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ alerts: { gap: 10 } });
