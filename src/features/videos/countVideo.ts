import type { VideoEvent } from '@/components/video/useVideo';
import { sendEvent } from '@/services/analytics';

/** The fields that identify a video and its viewer in events. */
export interface CountedVideo {
  video_title: string;
  page_language: 'en-us' | 'es-us';
  /** The place of the link that the member pressed. */
  video_source: string;
}

const EVENTS: Partial<Record<VideoEvent['kind'], readonly [name: string, milestone: string]>> = {
  started: ['video_start', 'Start Playing'],
  loaded: ['video_view', 'Video Loaded'],
  ended: ['video_complete', 'Reached the end'],
};

/** Sends events for videos that the app plays itself. */
export function countVideo(event: VideoEvent, video: CountedVideo) {
  if (event.kind === 'failed') return sendEvent('video_error', { error_message: event.message });
  const [name, video_milestone] =
    event.kind === 'reached' ? ['video_progress', `Reached ${event.percent}%`] : (EVENTS[event.kind] ?? []);
  if (name) sendEvent(name, { ...video, video_milestone });
}
