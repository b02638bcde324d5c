import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import { useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';

export type VideoEvent =
  | { kind: 'started' | 'loaded' | 'ended' }
  /** What the member has pressed on the way. */
  | { kind: 'paused' | 'resumed' }
  | { kind: 'reached'; percent: number }
  | { kind: 'failed'; message: string };

const MILESTONES = [25, 50, 75];
const EVERY_HALF_SECOND = 0.5;

/** A player is moved by setting its time. */
function move(player: VideoPlayer, seconds: number) {
  player.currentTime = seconds;
}

/** Plays one video, and tells each thing that happens to it by itself once. */
export function useVideo(address: string, onEvent: (event: VideoEvent) => void = () => {}) {
  const player = useVideoPlayer(address, video => {
    video.timeUpdateEventInterval = EVERY_HALF_SECOND;
  });
  const [playback, setPlayback] = useState({
    isPlaying: false,
    isWaiting: false,
    currentTime: 0,
    duration: 0,
    /** Phones say so a moment before the time reaches its end, and then play nothing but from the start. */
    isOver: false,
  });
  const told = useRef(new Set<string>());
  /** An Android tells the time also while nothing plays: then nothing is drawn again. */
  const change = (changed: Partial<typeof playback>) =>
    setPlayback(now => {
      const next = { ...now, ...changed };
      return shallowEqual(now, next) ? now : next;
    });
  const tellOnce = (event: VideoEvent) => {
    const name = event.kind === 'reached' ? `${event.percent}` : event.kind;
    if (told.current.has(name)) return;
    told.current.add(name);
    onEvent(event);
  };

  useEventListener(player, 'statusChange', ({ status, error }) => {
    change({ isWaiting: status === 'loading' });
    if (status === 'readyToPlay') {
      change({ duration: player.duration || 0 });
      tellOnce({ kind: 'loaded' });
    }
    if (status === 'error') onEvent({ kind: 'failed', message: error?.message ?? '' });
  });
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    change(isPlaying ? { isPlaying, isOver: false } : { isPlaying });
    if (isPlaying) tellOnce({ kind: 'started' });
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    const duration = player.duration || 0;
    change({ currentTime, duration });
    for (const percent of MILESTONES)
      if (duration > 0 && (currentTime / duration) * 100 >= percent) tellOnce({ kind: 'reached', percent });
  });
  useEventListener(player, 'playToEnd', () => {
    change({ isPlaying: false, isOver: true });
    tellOnce({ kind: 'ended' });
  });
  const seek = (seconds: number) => {
    const currentTime = Math.min(Math.max(seconds, 0), playback.duration);
    move(player, currentTime);
    change({ currentTime, isOver: currentTime > 0 && currentTime >= playback.duration });
  };
  return { player, seek, ...playback };
}
