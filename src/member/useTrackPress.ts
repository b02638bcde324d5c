import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import { countedLanguage, sendEvent } from '@/services/analytics';
import type { EventRecord } from '@/services/member/session';
import { settings } from '@/session/settings';
import { isPellar } from '@/themes/brand';
import { getOrvStatus } from './plan/contracts';

/** What a page calls otherwise than the rest, or leaves out. */
type Spelling = Readonly<Record<string, string | undefined>>;

/** Counts the press of a link, where the back end hears of it in another way or not at all. */
export function countLink(root: object, event: EventRecord, link_text: string, spelling?: Spelling) {
  sendEvent('link_click', {
    medc_platform: getOrvStatus(root) ? 'medicare' : isPellar ? 'pellar' : 'digital',
    page_language: countedLanguage(settings.read(root).languagePreference),
    medc_feature: event.capability ?? '',
    medc_page: event.subCapability ?? '',
    medc_name: event.subSubCapability ?? '',
    link_text,
    link_type: 'medc_button',
    ...spelling,
  });
}

/**
 * `trackPress(event)` tells the back end what the member did. `trackPress(event, 'See all claims')` also counts the link.
 * Where a page spells something in its own way, it says so: `trackPress(event, text, { link_type: 'medc button' })`. A
 * feature with a log of its own hands over the request that writes to it.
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
