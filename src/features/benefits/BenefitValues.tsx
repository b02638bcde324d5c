import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import type { Benefit } from './records';

/** What a benefit costs in each network or tier, and what is to know about it. */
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

/** Where a price has no room beside its network, it still belongs to it. */
const styles = StyleSheet.create({ values: { gap: 8 } });
