import type { Language } from './member/session';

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
const toRecorder = sinkAt(process.env.EXPO_PUBLIC_RECORDER_URL, process.env.EXPO_PUBLIC_RECORDER_KEY);

/** The service takes names without blanks, of limited length. */
export function eventName(name: string) {
  const written = name.replaceAll(' ', '_');
  if (written.length > NAME_LENGTH)
    console.log(`[GAHelper] Event Name [${name}] length exceeds 32 charactes, truncating.`);
  return written.slice(0, NAME_LENGTH);
}

/** An event for `sendEvent(...event)`. */
export type CountedEvent = readonly [name: string, action: string, label: string];

/** Counts an event: with parameters of its own, or with an action and what it was done to. */
export function sendEvent(name: string, action?: string | Parameters, label = '') {
  if (!action) return;
  const params = typeof action === 'string' ? { eventAction: action, eventLabel: label } : action;
  toAnalytics({ event: eventName(name), params });
}

/** The statistics know the events of older pages by names in small letters, and count them whatever they say. */
export const sendOlderEvent = (name: string, eventAction?: string, eventLabel?: string) =>
  toAnalytics({
    event: name.replaceAll(' ', '_').toLowerCase().slice(0, NAME_LENGTH),
    params: { eventAction, eventLabel },
  });

/** As the statistics write it. */
export const countedLanguage = (language?: Language) => (language === 'es' ? 'es-us' : 'en-us');

/** What the statistics tell members apart by, such as the kind of their plan. Never who they are. */
export function sendUserProperties(properties: Readonly<Record<string, string>>) {
  if (!Array.isArray(properties) && Object.keys(properties).length)
    toAnalytics({ userProperties: properties });
}

/** Older pages list them, and name some without a value. */
export const sendOlderUserProperties = (properties: readonly { key?: string; value?: unknown }[]) =>
  sendUserProperties(
    Object.fromEntries(properties.flatMap(({ key, value }) => (key && value ? [[key, String(value)]] : []))),
  );

export const sendScreenView = (name: string) =>
  toAnalytics({ event: 'screen_view', params: { screen_name: name, screen_class: name } });

/** Page views and events with the member's context, for the experience platform. */
export const sendAdobePageView = (page: Parameters) => toExperience({ pageView: page });
export const sendAdobeEvent = (event: Parameters) => toExperience({ event });

/** Has the platform forget whom it has seen on this device. */
export const clearAdobeEdgeIdentities = () => toExperience({ removeIdentities: 'externalPartyID' });

/** The service that records how sessions go may do so while the app is open. `RecordingMark` says what it may see. */
export const consentToRecording = () => toRecorder({ consent: true });
export const endRecording = () => toRecorder({ shutDown: true });
