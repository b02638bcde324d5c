import { useStore } from 'react-redux';
import { getOrvStatus } from '@/member/contracts';
import { sendEvent } from '@/services/analytics';
import type { EventRecord } from '@/services/member/session';
import { settings } from '@/session/settings';

/** The language of a press, as the statistics write it. */
export function eventLanguage(root: object) {
  const language = settings.read(root).languagePreference === 'es' ? 'es-us' : 'en-us';
  return { language, page_language: language };
}

export function useHomeEvents() {
  const { dispatch, getState } = useStore<object>();
  return {
    /** Lets the back end know what the member did, if it counts that. */
    tell: (event?: EventRecord) => {
      if (event) dispatch(settings.actions.logEventRequest(event));
    },
    /** Counts the press of a link. */
    countLink: (
      { capability = '', subCapability = '', subSubCapability = '' }: EventRecord,
      link_text: string,
      spelling?: Readonly<Record<string, string | undefined>>,
    ) =>
      sendEvent('link_click', {
        medc_platform: getOrvStatus(getState()) ? 'medicare' : 'digital',
        medc_feature: capability,
        medc_page: subCapability,
        medc_name: subSubCapability,
        link_text,
        link_type: 'medc button',
        ...eventLanguage(getState()),
        ...spelling,
      }),
  };
}
