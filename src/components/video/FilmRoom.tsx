import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** A film's width by its height, with the frame that has its controls. */
export const FRAME_RATIO = 4 / 3;
/** Of the window's height: header and tab bar get the rest. */
const SHARE = 0.6;

interface FilmRoomProps extends PropsWithChildren {
  /** The film's width by its height. */
  ratio?: number;
}

/** As wide as the page, unless the film's controls would leave the window. */
export function FilmRoom({ ratio = FRAME_RATIO, children }: FilmRoomProps) {
  const maxWidth = useWindowDimensions().height * SHARE * ratio;
  return <View style={[styles.room, { maxWidth }]}>{children}</View>;
}

const styles = StyleSheet.create({ room: { width: '100%', alignSelf: 'center' } });
