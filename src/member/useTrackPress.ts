import type { UnknownAction } from '@reduxjs/toolkit';
import { useStore } from 'react-redux';
import { sendEvent } from '@/services/analytics';
import type { EventRecord } from '@/services/member/session';
import { settings } from '@/session/settings';
import { isPellar } from '@/themes/brand';
import { getOrvStatus } from './contracts';

/**
 * `trackPress(event, 'See all claims')` tells the back end what the member pressed, and counts the link. Where a page
 * spells something in its own way, it says so: `trackPress(event, text, { link_type: 'medc button' })`. A feature with a
 * log of its own hands over the request that writes to it.
 */
export function useTrackPress<Event extends EventRecord = EventRecord>(
  tell: (event: Event) => UnknownAction = settings.actions.logEventRequest,
) {
  const { dispatch, getState } = useStore<object>();
  return function trackPress(event: Event, link_text: string, spelling?: Readonly<Record<string, string>>) {
    const isSpanish = settings.read(getState()).languagePreference === 'es';
    dispatch(tell(event));
    sendEvent('link_click', {
      medc_platform: getOrvStatus(getState()) ? 'medicare' : isPellar ? 'pellar' : 'digital',
      page_language: isSpanish ? 'es-us' : 'en-us',
      medc_feature: event.capability ?? '',
      medc_page: event.subCapability ?? '',
      medc_name: event.subSubCapability ?? '',
      link_text,
      link_type: 'medc_button',
      ...spelling,
    });
  };
}
