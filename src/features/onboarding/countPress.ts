import { sendEvent } from '@/services/analytics';

/** Tells the statistics of a button, by what it says. */
export const countPress = (text: string) => sendEvent('link_click', { link_text: text, link_type: 'button' });
