/*
 * Turns the player's events into analytics events and, for some of them, into steps in the
 * member's own record.
 */
import type { VideoEvent } from '@/components/video/useVideo';
import { useLanguage } from '@/member/useLanguage';
import { countedLanguage, sendEvent } from '@/services/analytics';
import { getExploreMyPlanItems } from '../../events';
import { useRecordStep } from '../../useRecordStep';

/**
 * Each row holds the analytics name, its milestone and the step to record; undefined skips that
 * part. Resuming records PLAY again but isn't counted as another start.
 */
const MILESTONES = {
  started: ['video_start', 'Start Playing', 'PLAY'],
  loaded: ['video_view', 'Video Loaded', undefined],
  resumed: [undefined, undefined, 'PLAY'],
  paused: ['video_pause', 'Pause', 'PAUSE'],
  ended: ['video_complete', 'Reached the end', 'VIDEO_COMPLETE'],
} as const;

/** Logs how much of the video the member watches. */
export function useVideoEvents() {
  const language = useLanguage();
  const record = useRecordStep(getExploreMyPlanItems);
  const count = (name: string, video_milestone: string) =>
    sendEvent(name, {
      video_title: 'Personalized Video',
      video_source: 'Explore My plan',
      page_language: countedLanguage(language),
      video_milestone,
    });
  return (event: Exclude<VideoEvent, { kind: 'failed' }>) => {
    // Has no row in the table, so it must return before the lookup. At 25 percent it counts
    // "Reached 25%" and records no step.
    if (event.kind === 'reached') return count('video_progress', `Reached ${event.percent}%`);
    const [name, milestone, step] = MILESTONES[event.kind];
    if (name) count(name, milestone);
    if (step) record(step);
  };
}
