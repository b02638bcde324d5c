import { View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import type { Benefit } from './records';
import { ValueRow } from './ValueRow';

/** What a benefit costs in each network or tier, and what is to know about it. */
export function BenefitValues({ benefit: { value, webMessage } }: { benefit: Benefit }) {
  return (
    <View>
      {value.map(({ network, amount }) => (
        <ValueRow key={`${network} ${amount}`} name={network} value={amount} />
      ))}
      {webMessage.map(message => (
        <AppText key={message} variant="note">
          {message}
        </AppText>
      ))}
    </View>
  );
}
