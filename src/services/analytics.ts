import { serverAddress } from '@/native/device/serverAddress';
import type { Language } from './member/session';

type Parameters = Readonly<Record<string, unknown>>;

const NAME_LENGTH = 32;

/** How something was used. Others may name a search or a condition, so no outside service gets them. */
const TOLD_OUTSIDE = [
  'account_setting',
  'cta_type',
  'enroll_in_paperless',
  'link_type',
  'medc_platform',
  'page_language',
  'screen_class',
  'screen_language',
  'screen_name',
  'video_milestone',
];

const originOf = (address: string) => new URL(address).origin;

/**
 * A service that collects statistics. Without an address nothing is sent, and failures are ignored. Outside
 * the plan, nobody may learn about members' illnesses: `forOthers` picks what such a service gets.
 */
function sinkAt<Kind extends object>(
  address = '',
  key = '',
  forOthers: (record: Kind) => object | undefined,
) {
  return (record: Kind) => {
    if (!address) return;
    const isOfPlan = originOf(address) === originOf(serverAddress);
    const told = isOfPlan ? record : forOthers(record);
    if (!told) return;
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${key}` };
    fetch(address, { method: 'POST', headers, body: JSON.stringify(told) }).catch(() => {});
  };
}

type Counted = { event: string; params: Parameters } | { userProperties: Parameters };

function countedOutside(record: Counted) {
  // These include how much care somebody needs.
  if ('userProperties' in record) return undefined;
  const told = Object.entries(record.params).filter(([name]) => TOLD_OUTSIDE.includes(name));
  return { event: record.event, params: Object.fromEntries(told) };
}

const toAnalytics = sinkAt(
  process.env.EXPO_PUBLIC_ANALYTICS_URL,
  process.env.EXPO_PUBLIC_ANALYTICS_KEY,
  countedOutside,
);

interface Experience {
  pageView?: Parameters;
  event?: Parameters;
  removeIdentities?: string;
}

const toExperience = sinkAt<Experience>(
  process.env.EXPO_PUBLIC_EXPERIENCE_URL,
  process.env.EXPO_PUBLIC_EXPERIENCE_KEY,
  // The title may say what the page is about, and the record also has the member's number.
  ({ pageView, ...record }) => ({
    ...record,
    ...(pageView && { pageView: { ...pageView, title: undefined } }),
  }),
);

/** The service accepts names without spaces, up to a certain length. */
export function eventName(name: string) {
  const written = name.replaceAll(' ', '_');
  if (written.length > NAME_LENGTH)
    console.log(`[GAHelper] Event Name [${name}] length exceeds 32 charactes, truncating.`);
  return written.slice(0, NAME_LENGTH);
}

/** An event for `sendEvent(...event)`. */
export type CountedEvent = readonly [name: string, action: string, label: string];

/** Counts an event: either with its own parameters, or with an action and what it was done to. */
export function sendEvent(name: string, action?: string | Parameters, label = '') {
  if (!action) return;
  const params = typeof action === 'string' ? { eventAction: action, eventLabel: label } : action;
  toAnalytics({ event: eventName(name), params });
}

/**
 * The statistics know the events of older pages by lower-case names, and count them without an action too.
 */
export const sendOlderEvent = (name: string, eventAction?: string, eventLabel?: string) =>
  toAnalytics({
    event: name.replaceAll(' ', '_').toLowerCase().slice(0, NAME_LENGTH),
    params: { eventAction, eventLabel },
  });

/** The language as the statistics write it. */
export const countedLanguage = (language?: Language) => (language === 'es' ? 'es-us' : 'en-us');

/** Groups for the statistics, such as the kind of a member's plan. Never who they are. */
export function sendUserProperties(properties: Readonly<Record<string, string>>) {
  if (!Array.isArray(properties) && Object.keys(properties).length)
    toAnalytics({ userProperties: properties });
}

/** Older pages pass a list, in which some entries have no value. */
export const sendOlderUserProperties = (properties: readonly { key?: string; value?: unknown }[]) =>
  sendUserProperties(
    Object.fromEntries(properties.flatMap(({ key, value }) => (key && value ? [[key, String(value)]] : []))),
  );

/** Counts a page by its name, which says nothing about what it shows. */
export const sendScreenView = (name: string) =>
  toAnalytics({ event: 'screen_view', params: { screen_name: name, screen_class: name } });

/** Page views and events with the member's context, for the experience platform. */
export const sendAdobePageView = (page: Parameters) => toExperience({ pageView: page });
export const sendAdobeEvent = (event: Parameters) => toExperience({ event });

/** Makes the platform forget whom it has seen on this device. */
export const clearAdobeEdgeIdentities = () => toExperience({ removeIdentities: 'externalPartyID' });
