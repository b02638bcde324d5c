import Ambulance from 'lucide-react-native/icons/ambulance';
import { StyleSheet, View } from 'react-native';
import { phones } from '@/texts/phones';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';
import { DualButtons } from '../buttons/DualButtons';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { useAnnouncement } from '../text/useAnnouncement';
import { useHasRoom } from '../text/useHasRoom';
import { CallNurse } from './CallNurse';
import { useCall } from './useCall';
import { useEmergencyTexts } from './useEmergencyTexts';

const EMERGENCY = '#e40046';
/** The card takes a third of a window of this height if it has words and three buttons. */
const WITH_NURSE = 600;

interface EmergencyCardProps {
  /** For members who got no answer, or aren't sure what they need. */
  hasNurse?: boolean;
  /** Reads the card out when it appears, because the member's search suggests that minutes may count. */
  isAlert?: boolean;
}

/**
 * Where to call when somebody is in danger. It looks the same everywhere, comes before everything else and
 * needs no answer. In low windows or large text, it shows only the buttons. In forms, use an `EmergencyLine`.
 */
export function EmergencyCard({ hasNurse, isAlert }: EmergencyCardProps) {
  const texts = useEmergencyTexts();
  const call = useCall();
  const hasRoom = useHasRoom(hasNurse ? WITH_NURSE : undefined);
  useAnnouncement(isAlert ? texts.whereToCall : null);
  return (
    <View role="region" aria-label={texts.inEmergency} style={styles.card}>
      {hasRoom ? (
        <View style={styles.line}>
          <Icon of={Ambulance} size={isTablet ? 40 : 25} color={colors.snow} />
          <AppText variant="smallBold" color={colors.snow} style={styles.words}>
            {texts.whereToCall}
          </AppText>
        </View>
      ) : null}
      <DualButtons
        left={{
          title: texts.callEmergency,
          onPress: () => call(phones.emergency.number),
          style: styles.number,
        }}
        right={{
          title: texts.callCrisis,
          kind: 'outlined',
          onPress: () => call(phones.crisis.number),
          style: styles.number,
        }}
      />
      {hasNurse ? <CallNurse kind="onBand" /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, backgroundColor: EMERGENCY },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  /** Short enough for two in a row, even on the narrowest phones. */
  number: { flexBasis: 120, paddingHorizontal: 8 },
});
