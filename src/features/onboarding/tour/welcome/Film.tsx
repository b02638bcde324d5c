import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bubbles } from '@/components/buttons/Bubbles';
import { later } from '@/components/text/later';
import { FRAME_RATIO } from '@/components/video/FilmRoom';
import type { VideoEvent } from '@/components/video/useVideo';
import { colors } from '@/themes/colors';

interface FilmProps {
  address: string;
  title: string;
  onEvent: (event: VideoEvent) => void;
}

/** Reserves the space for the video. */
export const EmptyStage = () => (
  <View style={styles.stage}>
    <Bubbles size={40} color={colors.white} />
  </View>
);

function NoPlayer({ onEvent }: FilmProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: reports this only once
  useEffect(() => onEvent({ kind: 'failed', message: 'No player' }), []);
  return <EmptyStage />;
}

/** Loaded separately, because the player is large and only this page of the tour needs it. */
export const Film = later<FilmProps>(
  async () => ({ default: (await import('@/components/video/VideoFrame')).VideoFrame }),
  EmptyStage,
  NoPlayer,
);

const styles = StyleSheet.create({
  stage: {
    aspectRatio: FRAME_RATIO,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black,
  },
});
