import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';

interface LinkLineProps extends PropsWithChildren {
  link: string;
  onPress: () => void;
}

/** A question that members may have here, with a link to the answer. */
export function LinkLine({ link, onPress, children }: LinkLineProps) {
  return (
    <View style={styles.line}>
      {children ? <AppText>{children}</AppText> : null}
      <AppButton kind="link" title={link} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({ line: { alignItems: 'flex-start' } });
