/*
 * Reports the viewing of a film to two places: the member's log and the analytics. The opening is
 * counted on mount; the rest is returned as functions, which the page calls when the player loads
 * or sends messages, when the app's own player raises events, or when the member switches films.
 * Two refs remember what has been counted, without drawing the page again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { VideoEvent } from '@/components/video/useVideo';
import { getMedicareStatus } from '@/member/plan/memberFlags';
import { useExperience } from '@/member/useExperience';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { countedLanguage, sendEvent, sendScreenView } from '@/services/analytics';
import type { FilmKey } from '@/texts/videos';
import { type CountedVideo, countVideo } from './countVideo';
import { filmEvent } from './filmEvents';
import { countedName, videoIdOf } from './films';

/** Logs what the member watches, according to messages from the player's page. */
export function useFilmEvents(film: FilmKey | undefined, from: string, title: string) {
  const language = useLanguage();
  const isMedicare = useSelector(getMedicareStatus);
  const tell = useTrackPress();
  const { sendPageView } = useExperience('Videos');
  const lastMilestone = useRef('');
  // Stays true after the first 10%, so that watching again on the same page doesn't count as
  // another view.
  const isViewed = useRef(false);

  const video: CountedVideo = {
    video_title: film ? videoIdOf(film, language) : '',
    page_language: countedLanguage(language),
    video_source: from,
  };
  const count = (name: string, video_milestone: string) => sendEvent(name, { ...video, video_milestone });
  // As an effect event it reads the current values without being a dependency, so the effect below
  // can run on mount alone.
  const countOpening = useEffectEvent(() => {
    sendScreenView('SSKY Video | Calvera Vaska');
    sendPageView({ title, subSection1: 'video' });
    tell(filmEvent('landing', film, from, isMedicare));
  });
  useEffect(() => countOpening(), []);

  return {
    countStart: () => count('video_start', 'Start Playing'),
    /** Handles each message from the player. */
    countMessage: (message: string) => {
      if (message === 'videoEnded') {
        tell(filmEvent('end', film, from, isMedicare));
        count('video_complete', 'Reached the end');
      }
      if (!message.startsWith('Reached')) return;
      // "Reached 10%" twice and then "Reached 25%" gives one video_view and two video_progress
      // events.
      if (message === 'Reached 10%' && !isViewed.current) {
        isViewed.current = true;
        count('video_view', 'Video Loaded');
      }
      // Compared with the previous milestone only, so an earlier one counts again after the member
      // goes back.
      if (message !== lastMilestone.current) count('video_progress', message);
      lastMilestone.current = message;
    },
    /** For videos that the app plays itself. */
    countInApp: (event: VideoEvent) => {
      // Only the member's log is told here. The analytics event for the end comes from countVideo,
      // and a call of count would double it.
      if (event.kind === 'ended') tell(filmEvent('endInApp', film, from, isMedicare));
      countVideo(event, video);
    },
    countSwitch: (next: FilmKey) => {
      // The click belongs to the current film, while the log entry after it is about the next one.
      sendEvent('cta_click', { cta_name: countedName(film, language), cta_location: from });
      tell(filmEvent('switchVideo', next, from, isMedicare));
    },
  };
}
