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
  /** Called when the video starts or stops filling the screen. */
  onFullScreen?: (isFull: boolean) => void;
  /** The member has asked for the video, so the play button takes the focus. */
  takesFocus?: boolean;
}

const SKIP = 15;
const CONTROLS_STAY = 4000;

/** A video with its controls, which disappear while it plays. */
export function VideoFrame({ address, title, onEvent, onFullScreen, takesFocus }: VideoFrameProps) {
  const words = useVideoWords();
  const hasLargeText = useHasLargeText();
  const { player, seek, isPlaying, isWaiting, isOver, currentTime, duration } = useVideo(address, onEvent);
  const view = useRef<VideoView>(null);
  const [isFull, setFull] = useState(false);
  // Each touch of the controls keeps them visible for longer.
  const [touches, setTouches] = useState(0);
  const [hiddenSince, setHiddenSince] = useState<number>();
  const hasBegun = isPlaying || currentTime > 0;
  const hasControls = !isPlaying || hiddenSince !== touches;

  useEffect(() => {
    if (!isPlaying) return;
    const timer = setTimeout(() => setHiddenSince(touches), CONTROLS_STAY);
    return () => clearTimeout(timer);
  }, [isPlaying, touches]);

  // An iPhone only turns a video as far as the app may turn.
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
      {/* Never removed, or the keyboard would lose its place. They reappear when they get the focus. */}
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
  /** Covers the empty picture with which videos start. */
  curtain: { backgroundColor: colors.core3Dark },
  head: { flexDirection: 'row' },
  title: { flex: 1, paddingTop: 10 },
  corner: { marginRight: -10 },
});
