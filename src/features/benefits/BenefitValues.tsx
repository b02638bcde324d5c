import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import type { Benefit } from './records';

/** The cost of a benefit in each network or tier, with notes. */
export function BenefitValues({ benefit: { value, webMessage } }: { benefit: Benefit }) {
  return (
    <View style={styles.values}>
      {value.map(({ network, amount }) => (
        <Label key={`${network} ${amount}`} inLine variant="bodyBold" title={network} value={amount} />
      ))}
      {webMessage.map(message => (
        <AppText key={message} variant="note">
          {message}
        </AppText>
      ))}
    </View>
  );
}

/** The space between entries, so that a price that wraps below its network still clearly belongs to it. */
const styles = StyleSheet.create({ values: { gap: 8 } });
