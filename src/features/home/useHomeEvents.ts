import { useStore } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { countLink, useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import type { EventRecord } from '@/services/member/session';

/** Logs which links to the rewards programme members press on the home. */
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
    /** Logs what the member did, if the back end has an event for it. */
    tell: (event?: EventRecord) => {
      if (event) trackPress(event);
    },
    /** Sends the event for pressing a link. */
    countLink: (event: EventRecord, text: string, spelling?: Parameters<typeof countLink>[3]) =>
      countLink(getState(), event, text, {
        medc_platform: getOrvStatus(getState()) ? 'medicare' : 'digital',
        link_type: 'medc button',
        ...spelling,
      }),
  };
}
