import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';

/** The ground that words stand on: the member's at the right, the assistant's at the left. */
export const Bubble = ({ side, children }: PropsWithChildren<{ side: 'left' | 'right' }>) => (
  <View style={[styles.bubble, styles[side]]}>{children}</View>
);

const round = 10;

const styles = StyleSheet.create({
  bubble: { maxWidth: '88%', paddingHorizontal: 14, paddingVertical: 10, gap: 10, borderRadius: round },
  left: {
    alignSelf: 'flex-start',
    borderTopStartRadius: 0,
    backgroundColor: colors.backgroundFourth,
  },
  right: { alignSelf: 'flex-end', borderBottomEndRadius: 0, backgroundColor: colors.backgroundFifth },
});
