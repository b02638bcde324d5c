import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** Width by height of a video, including the frame with its controls. */
export const FRAME_RATIO = 4 / 3;
/** The video's share of the window's height. The rest is for the header and the tab bar. */
const SHARE = 0.6;

interface FilmRoomProps extends PropsWithChildren {
  /** Width by height of the video. */
  ratio?: number;
}

/** As wide as the page, unless the video's controls wouldn't fit into the window. */
export function FilmRoom({ ratio = FRAME_RATIO, children }: FilmRoomProps) {
  const maxWidth = useWindowDimensions().height * SHARE * ratio;
  return <View style={[styles.room, { maxWidth }]}>{children}</View>;
}

const styles = StyleSheet.create({ room: { width: '100%', alignSelf: 'center' } });
