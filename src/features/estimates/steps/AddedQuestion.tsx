import { type PropsWithChildren, useContext, useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ToTop } from '@/navigation/useKeptScroll';

/** The height of the header, main button and tab bar. */
const AROUND_PAGE = 220;

/**
 * A question that appears at the end of the page after a press. In a low window, scrolls to it, because it would
 * otherwise be out of sight.
 */
export function AddedQuestion({ children }: PropsWithChildren) {
  const toPlace = useContext(ToTop);
  const { height } = useWindowDimensions();
  const wasShown = useRef(false);
  const show = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const hidden = layout.y + layout.height - (height - AROUND_PAGE);
    if (hidden > 0 && !wasShown.current) toPlace(hidden);
    wasShown.current = true;
  };
  return (
    <View onLayout={show} style={styles.question}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ question: { gap: 15 } });
