import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import { countedLanguage, sendEvent } from '@/services/analytics';
import type { EventRecord } from '@/services/member/session';
import { settings } from '@/session/settings';
import { isPellar } from '@/themes/brand';
import { getOrvStatus } from './plan/contracts';

/** Parameters that a page names differently, or leaves out. */
type Spelling = Readonly<Record<string, string | undefined>>;

/** Counts a press on a link, if the back end learns about it in another way or not at all. */
export function countLink(root: object, event: EventRecord, link_text: string, spelling?: Spelling) {
  const language = countedLanguage(settings.read(root).languagePreference);
  sendEvent('link_click', {
    medc_platform: getOrvStatus(root) ? 'medicare' : isPellar ? 'pellar' : 'digital',
    language,
    page_language: language,
    medc_feature: event.capability ?? '',
    medc_page: event.subCapability ?? '',
    medc_name: event.subSubCapability ?? '',
    link_text,
    link_type: 'medc_button',
    ...spelling,
  });
}

/**
 * `trackPress(event)` reports to the back end what the member did. `trackPress(event, 'See all claims')` also
 * counts the link. A page with values of its own passes them: `trackPress(event, text, { link_type: 'medc
 * button' })`. A feature with its own log passes the request that writes to it.
 */
export function useTrackPress<Event extends EventRecord = EventRecord>(
  tell: (event: Event) => UnknownAction = settings.actions.logEventRequest,
) {
  const { dispatch, getState } = useStore<object>();
  return function trackPress(event: Event, link_text?: string, spelling?: Spelling) {
    dispatch(tell(event));
    if (link_text !== undefined) countLink(getState(), event, link_text, spelling);
  };
}
