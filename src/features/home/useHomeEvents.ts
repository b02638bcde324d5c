import { useStore } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { countLink, useTrackPress } from '@/member/useTrackPress';
import { countedLanguage, sendEvent } from '@/services/analytics';
import type { EventRecord } from '@/services/member/session';
import { settings } from '@/session/settings';

/** The language of a press, as the statistics write it. */
export function eventLanguage(root: object) {
  const language = countedLanguage(settings.read(root).languagePreference);
  return { language, page_language: language };
}

/** Counts where members go from the home's links to the rewards programme. */
export const countRewards = (medc_name: string) =>
  sendEvent('link_click', {
    medc_platform: 'medicare',
    medc_feature: 'REWARDS',
    medc_page: 'HEALTHY_VASKA_REWARDS',
    medc_name,
  });

export function useHomeEvents() {
  const { getState } = useStore<object>();
  const trackPress = useTrackPress();
  return {
    /** Lets the back end know what the member did, if it counts that. */
    tell: (event?: EventRecord) => {
      if (event) trackPress(event);
    },
    /** Counts the press of a link. */
    countLink: (event: EventRecord, text: string, spelling?: Parameters<typeof countLink>[3]) =>
      countLink(getState(), event, text, {
        medc_platform: getOrvStatus(getState()) ? 'medicare' : 'digital',
        link_type: 'medc button',
        ...eventLanguage(getState()),
        ...spelling,
      }),
  };
}
