import { View } from 'react-native';
import { AppText } from '@/components/AppText';
import type { Benefit } from './records';
import { ValueRow } from './ValueRow';

/** What a benefit costs in each network or tier, and what is to know about it. */
export function BenefitValues({ value, webMessage }: Pick<Benefit, 'value' | 'webMessage'>) {
  return (
    <View>
      {value.map(({ network, amount }) => (
        <ValueRow key={network} name={network} value={amount} />
      ))}
      {webMessage.map(message => (
        <AppText key={message} variant="note">
          {message}
        </AppText>
      ))}
    </View>
  );
}
