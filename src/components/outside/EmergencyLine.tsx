import { StyleSheet, View } from 'react-native';
import { phones } from '@/texts/phones';
import { AppButton } from '../buttons/AppButton';
import { useCall } from './useCall';
import { useEmergencyTexts } from './useEmergencyTexts';

/** The numbers of an `EmergencyCard` in one quiet line: above a form, and once a conversation has begun. */
export function EmergencyLine() {
  const texts = useEmergencyTexts();
  const call = useCall();
  const numbers = [
    { title: texts.emergencyNumber, number: phones.emergency.number },
    { title: texts.crisisNumber, number: phones.crisis.number },
  ];
  return (
    <View role="region" aria-label={texts.inEmergency} style={styles.line}>
      {numbers.map(({ title, number }) => (
        <AppButton key={number} kind="smallLink" startsLeft title={title} onPress={() => call(number)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  /** What a finger needs above and below may reach into the page's own room. */
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginVertical: -10 },
});
