import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';

interface MarkProps {
  /** 16 points high, in the same colour. */
  icon: ReactElement;
  color: string;
  children: string;
}

/** An icon and its text, without a background. For something good, pending or wrong, use `StateMark`. */
export const Mark = ({ icon, color, children }: MarkProps) => (
  <View style={styles.mark}>
    {icon}
    <AppText variant="smallBold" color={color} style={styles.word}>
      {children}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  word: { flexShrink: 1 },
});
