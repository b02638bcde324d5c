import { StyleSheet, View } from 'react-native';
import { phones } from '@/texts/phones';
import { AppButton } from '../buttons/AppButton';
import { useCall } from './useCall';
import { useEmergencyTexts } from './useEmergencyTexts';

/** The numbers of an `EmergencyCard` in one small line: above a form, or once a conversation has begun. */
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
  /** The links' touch areas may overlap the page's spacing. */
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginVertical: -10 },
});
