import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Bubbles } from '@/components/buttons/Bubbles';
import { WebFrame } from '@/components/outside/WebFrame';
import { FilmRoom } from '@/components/video/FilmRoom';
import { urlConfig } from '@/services/urlConfig';
import { colors } from '@/themes/colors';

/** In milliseconds. If the player hasn't sent any message by then, it has failed. */
const PATIENCE = 15_000;

interface PlayerProps {
  address: string;
  title: string;
  /** Identifies the member. It is only sent to the player. */
  session?: string;
  onStart: () => void;
  onMessage: (message: string) => void;
  /** Called if the video doesn't load. */
  onSilence: () => void;
}

/** The web page of the company that produces the videos. */
export function Player({ address, title, session, onStart, onMessage, onSilence }: PlayerProps) {
  const [isThere, setThere] = useState(false);
  const [isHeard, setHeard] = useState(false);
  const giveUp = useEffectEvent(onSilence);
  useEffect(() => {
    if (isHeard) return;
    const timer = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isHeard]);
  return (
    <Stage>
      <WebFrame
        address={address}
        title={title}
        greeting={session}
        onLoad={() => {
          setThere(true);
          onStart();
        }}
        onFail={onSilence}
        onMessage={message => {
          setHeard(true);
          onMessage(message);
        }}
      />
      {isThere ? null : <Curtain />}
    </Stage>
  );
}

/** Reserves the space for the video while it is loading. */
export const EmptyStage = () => (
  <Stage>
    <Curtain />
  </Stage>
);

const STAGE_RATIO = 16 / 9;

const Stage = ({ children }: PropsWithChildren) => (
  <FilmRoom ratio={STAGE_RATIO}>
    <View style={styles.stage}>{children}</View>
  </FilmRoom>
);

function Curtain() {
  return (
    <View style={styles.curtain}>
      <Image source={{ uri: urlConfig.sundaySkyPosterUrl }} resizeMode="cover" style={styles.poster} />
      <Bubbles size={40} color={colors.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { aspectRatio: STAGE_RATIO, backgroundColor: colors.black, overflow: 'hidden' },
  curtain: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black,
  },
  poster: { ...StyleSheet.absoluteFill, opacity: 0.5 },
});
