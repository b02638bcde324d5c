import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BoldText } from '@/components/BoldText';
import { MessageBanner } from '@/components/MessageBanner';
import { useTexts } from '@/session/texts';
import { useGoToPage } from '../callToAction/useGoToPage';
import { getAlerts } from '../parts';

/** What everybody in the plan should know these days. */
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
