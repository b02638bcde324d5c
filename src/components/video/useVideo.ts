import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import { useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';

export type VideoEvent =
  | { kind: 'started' | 'loaded' | 'ended' }
  /** What the member has pressed in between. */
  | { kind: 'paused' | 'resumed' }
  | { kind: 'reached'; percent: number }
  | { kind: 'failed'; message: string };

const MILESTONES = [25, 50, 75];
const EVERY_HALF_SECOND = 0.5;

/** To seek, set the player's time. */
function move(player: VideoPlayer, seconds: number) {
  player.currentTime = seconds;
}

/** Plays a video. Events that happen by themselves are reported once each. */
export function useVideo(address: string, onEvent: (event: VideoEvent) => void = () => {}) {
  const player = useVideoPlayer(address, video => {
    video.timeUpdateEventInterval = EVERY_HALF_SECOND;
  });
  const [playback, setPlayback] = useState({
    isPlaying: false,
    isWaiting: false,
    currentTime: 0,
    duration: 0,
    /** Phones report the end just before the time reaches it, and can then only play from the start. */
    isOver: false,
  });
  const told = useRef(new Set<string>());
  /** Android also reports the time while nothing plays. This avoids drawing anew for that. */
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
