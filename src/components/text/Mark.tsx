import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';

interface MarkProps {
  /** 16 points high, in the same colour. */
  icon: ReactElement;
  color: string;
  children: string;
}

/** A sign and its word on the ground of the page. What is good, waits or is wrong has a `StateMark`. */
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
