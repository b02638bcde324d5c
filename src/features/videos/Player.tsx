import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Bubbles } from '@/components/buttons/Bubbles';
import { WebFrame } from '@/components/outside/WebFrame';
import { FilmRoom } from '@/components/video/FilmRoom';
import { urlConfig } from '@/services/urlConfig';
import { colors } from '@/themes/colors';

/** A player that has said nothing by then won't play. */
const PATIENCE = 15_000;

interface PlayerProps {
  address: string;
  title: string;
  /** Told to the player alone: by it the film knows the member. */
  session?: string;
  onStart: () => void;
  onMessage: (message: string) => void;
  /** The film doesn't come. */
  onSilence: () => void;
}

/** The page of the company that made the film. */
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

/** Keeps the film's room while it is looked for. */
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
