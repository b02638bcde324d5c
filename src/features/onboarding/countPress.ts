import { sendEvent } from '@/services/analytics';

/** Sends the event for pressing a button, with its text. */
export const countPress = (text: string) => sendEvent('link_click', { link_text: text, link_type: 'button' });
