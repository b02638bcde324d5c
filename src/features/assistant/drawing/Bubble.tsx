import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';

/** The background of a message: the member's on the right, the assistant's on the left. */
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
