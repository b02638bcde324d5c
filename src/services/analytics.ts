type Parameters = Readonly<Record<string, unknown>>;

const NAME_LENGTH = 32;

/** A service outside the plan's back ends. Without an address nothing is sent, and a failure concerns nobody. */
function sinkAt(address?: string, key = '') {
  return (record: object) => {
    if (!address) return;
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${key}` };
    fetch(address, { method: 'POST', headers, body: JSON.stringify(record) }).catch(() => {});
  };
}

const toAnalytics = sinkAt(process.env.EXPO_PUBLIC_ANALYTICS_URL, process.env.EXPO_PUBLIC_ANALYTICS_KEY);
const toExperience = sinkAt(process.env.EXPO_PUBLIC_EXPERIENCE_URL, process.env.EXPO_PUBLIC_EXPERIENCE_KEY);

/** The service takes names without blanks, of limited length. */
export const eventName = (name: string) => name.replaceAll(' ', '_').slice(0, NAME_LENGTH);

/** An event for `sendEvent(...event)`. */
export type CountedEvent = readonly [name: string, action: string, label: string];

/** Counts an event: with parameters of its own, or with an action and what it was done to. */
export function sendEvent(name: string, action?: string | Parameters, label = '') {
  if (!action) return;
  const params = typeof action === 'string' ? { eventAction: action, eventLabel: label } : action;
  toAnalytics({ event: eventName(name), params });
}

export const sendScreenView = (name: string) =>
  toAnalytics({ event: 'screen_view', params: { screen_name: name, screen_class: name } });

/** Page views and events with the member's context, for the experience platform. */
export const sendAdobePageView = (page: Parameters) => toExperience({ pageView: page });
export const sendAdobeEvent = (event: Parameters) => toExperience({ event });
