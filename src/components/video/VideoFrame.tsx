import { VideoView } from 'expo-video';
import Maximize from 'lucide-react-native/icons/maximize';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { letPhoneTurn } from '@/native/device/orientation';
import { colors } from '@/themes/colors';
import { Bubbles } from '../buttons/Bubbles';
import { IconButton } from '../buttons/IconButton';
import { AppText } from '../text/AppText';
import { useHasLargeText } from '../text/useHasLargeText';
import { FRAME_RATIO } from './FilmRoom';
import { PlayerControls } from './PlayerControls';
import { ProgressBar } from './ProgressBar';
import { useVideo, type VideoEvent } from './useVideo';
import { useVideoWords } from './useVideoWords';

interface VideoFrameProps {
  address: string;
  /** What a screen reader calls the video. */
  title: string;
  onEvent?: (event: VideoEvent) => void;
  /** When the video fills the screen, and when it no longer does. */
  onFullScreen?: (isFull: boolean) => void;
  /** The member has asked for it: the play button gets the focus. */
  takesFocus?: boolean;
}

const SKIP = 15;
const CONTROLS_STAY = 4000;

/** A video with its controls, which leave the picture while it plays. */
export function VideoFrame({ address, title, onEvent, onFullScreen, takesFocus }: VideoFrameProps) {
  const words = useVideoWords();
  const hasLargeText = useHasLargeText();
  const { player, seek, isPlaying, isWaiting, isOver, currentTime, duration } = useVideo(address, onEvent);
  const view = useRef<VideoView>(null);
  const [isFull, setFull] = useState(false);
  // Each touch of the controls gives them their time anew.
  const [touches, setTouches] = useState(0);
  const [hiddenSince, setHiddenSince] = useState<number>();
  const hasBegun = isPlaying || currentTime > 0;
  const hasControls = !isPlaying || hiddenSince !== touches;

  useEffect(() => {
    if (!isPlaying) return;
    const timer = setTimeout(() => setHiddenSince(touches), CONTROLS_STAY);
    return () => clearTimeout(timer);
  }, [isPlaying, touches]);

  // An iPhone turns a film only as far as it turns the app.
  useEffect(() => (isFull ? letPhoneTurn() : undefined), [isFull]);

  const fill = (fillsScreen: boolean) => {
    setFull(fillsScreen);
    onFullScreen?.(fillsScreen);
  };
  const touching =
    <Values extends unknown[]>(act: (...values: Values) => void) =>
    (...values: Values) => {
      setTouches(touches + 1);
      act(...values);
    };
  const play = () => {
    if (isOver) return player.replay();
    player.play();
    if (currentTime > 0) onEvent?.({ kind: 'resumed' });
  };
  return (
    <View style={styles.frame} aria-label={title}>
      <VideoView
        ref={view}
        player={player}
        nativeControls={isFull}
        onFullscreenEnter={() => fill(true)}
        onFullscreenExit={() => fill(false)}
        contentFit="contain"
        style={styles.picture}
      />
      {/* Always there, or a keyboard would lose its place with each of them. Who gets to one by keys sees them. */}
      <View
        onFocus={hasControls ? undefined : touching(() => {})}
        style={[styles.controls, hasBegun ? null : styles.curtain, hasControls ? null : styles.hidden]}
      >
        <View style={styles.head}>
          <AppText variant="bodyBold" color={colors.white} style={styles.title}>
            {hasBegun || hasLargeText ? '' : title}
          </AppText>
          <IconButton
            icon={Maximize}
            label={words.fullScreen}
            color={colors.white}
            onPress={() => view.current?.enterFullscreen()}
            style={styles.corner}
          />
        </View>
        <View>
          <View style={isWaiting ? styles.hidden : null}>
            <PlayerControls
              isPlaying={isPlaying}
              takesFocus={takesFocus}
              onPlay={touching(play)}
              onPause={touching(() => {
                player.pause();
                onEvent?.({ kind: 'paused' });
              })}
              skip={{
                backwards: touching(() => seek(currentTime - SKIP)),
                forwards: touching(() => seek(currentTime + SKIP)),
              }}
            />
          </View>
          {isWaiting ? <Bubbles size={40} color={colors.white} style={StyleSheet.absoluteFill} /> : null}
        </View>
        <ProgressBar
          currentTime={currentTime}
          duration={duration}
          onSlideCapture={touching(({ seekTime }) => seek(seekTime))}
        />
      </View>
      {hasControls ? null : (
        <Pressable
          role="button"
          aria-label={words.showControls}
          onPress={touching(() => {})}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  frame: { aspectRatio: FRAME_RATIO, backgroundColor: colors.black, overflow: 'hidden' },
  controls: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    paddingBottom: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  hidden: { opacity: 0 },
  /** Films begin with an empty picture. */
  curtain: { backgroundColor: colors.core3Dark },
  head: { flexDirection: 'row' },
  title: { flex: 1, paddingTop: 10 },
  corner: { marginRight: -10 },
});
