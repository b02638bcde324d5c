import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/AppText';
import { Card } from '@/components/Card';
import { handleCall } from '@/components/handleCall';
import { getRoute } from '@/services/route';
import { getOrvStatus } from '@/session/contracts';
import { useTexts } from '@/session/texts';

/** Whom to call, and when somebody answers. */
export function NeedHelpCard() {
  const texts = useTexts('hamburgerMenu');
  const isMedicare = useSelector(getOrvStatus) && getRoute() === 'digital';
  const numbers = isMedicare
    ? [texts.needHelpMedicareNumber, texts.needHelpMedicare2Number]
    : [texts.needHelpDesc1, texts.needHelpDesc2];
  return (
    <Card>
      <AppText variant="bodyBold">{texts.needHelp}</AppText>
      {numbers.filter(Boolean).map(line => (
        <PhoneLine key={line} line={line} />
      ))}
      <AppText variant="note">{texts.needHelpDesc3}</AppText>
    </Card>
  );
}

/** A line such as "Medical: 1-800-555-0100", whose number can be pressed. */
function PhoneLine({ line }: { line: string }) {
  const { callFromPhone } = useTexts('dashboard');
  const { ok } = useTexts('general');
  const [number] = /\+?\d[\d-]{5,}/.exec(line) ?? [];
  if (!number) return <AppText>{line}</AppText>;
  const [before = ''] = line.split(number);
  return (
    <View style={styles.line}>
      <AppText>{before.trim()}</AppText>
      <AppText variant="bodyBold" onPress={() => handleCall(number, { message: callFromPhone, close: ok })}>
        {number}
      </AppText>
    </View>
  );
}

// A number is read as a whole: it moves to the next line rather than break.
const styles = StyleSheet.create({ line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 5 } });
