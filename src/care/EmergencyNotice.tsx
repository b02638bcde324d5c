/*
 * Shows a coloured band with an ambulance, a warning in the member's language and a button that
 * calls the emergency number. The wording comes from the provider search texts, the number from
 * the fixed list of phones.
 */
import Ambulance from 'lucide-react-native/icons/ambulance';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { useCall } from '@/components/outside/useCall';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { phones } from '@/texts/phones';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';

const EMERGENCY = '#e40046';

/** Where minutes count. */
export function EmergencyNotice() {
  const { emergencyCallDesc, emergencyCall } = useTexts('providerSearch');
  const call = useCall();
  return (
    <View role="alert" style={styles.emergency}>
      <Icon of={Ambulance} size={isTablet ? 40 : 25} color={colors.snow} />
      <AppText variant="smallBold" color={colors.snow} style={styles.words}>
        {emergencyCallDesc}
      </AppText>
      <AppButton kind="onBand" title={emergencyCall} onPress={() => call(phones.emergency.number)} />
    </View>
  );
}

/**
 * Inside the padding, a phone's row needs 25 for the icon, 135 for the words and two gaps of 12,
 * so 184 before the button. If the button doesn't fit in the rest, it wraps.
 */
const styles = StyleSheet.create({
  emergency: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 15,
    backgroundColor: EMERGENCY,
  },
  // Where the button leaves them less, it stands below.
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 135 },
});
