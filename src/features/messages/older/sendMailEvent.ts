import { sendEvent } from '@/services/analytics';

/** Sends an event for what the member does in the older message centre. */
export const sendMailEvent = (action: string, label: string) =>
  sendEvent('Message Center scenario', action, label);
