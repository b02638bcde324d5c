import { isSameNumber, plainNumber, writeNumber } from '@/member/account/contacts';
import type { CommunicationPreferenceItem } from '@/member/account/preferences';
import type { CommunicationPreference } from '@/services/member/aboutMember';
import { type Choices, calledIn, changedIn, choicesIn, itemOf } from './choices';

type Items = readonly CommunicationPreferenceItem[];
type Phone = { label: string; type: 'MOB' | 'HOM' };

/** Where the wording stands that the member agrees to. Numbers of one kind may lack one of their own. */
const SOURCES = {
  HOME: ['HOME', 'MOBILE', 'TCPA'],
  MOBILE: ['MOBILE', 'HOME', 'TCPA'],
} as const;

/** A plan may give a version without its text, or the text without its version. */
export function consentFor(items: Items, type: keyof typeof SOURCES) {
  const sources = SOURCES[type].map(source => itemOf(items, source));
  return {
    wording: sources.find(item => item?.consentVerbiage)?.consentVerbiage,
    version: sources.find(item => item?.consentVersion)?.consentVersion,
  };
}

const entry = (
  type: string,
  optIn: boolean,
  value: string,
  consentVersion?: number | null,
): CommunicationPreference => ({
  type,
  optIn,
  // The plan keeps what was agreed to, not only that something was. It counts from 1.
  consentVersion: consentVersion || undefined,
  userConsentStatus: optIn,
  value,
});

export const writeNumbers = (numbers: readonly string[]) => numbers.map(writeNumber).join(', ');

export const kindOfNumber = (phones: readonly Phone[], number: string) =>
  phones.find(({ label }) => isSameNumber(label, number))?.type === 'HOM' ? 'HOME' : 'MOBILE';

/**
 * What to send so that the plan does what the member has chosen. A request takes one number for calls: numbers that the
 * plan may no longer call follow, each in a request of its own.
 */
export function updatesFor(
  items: Items,
  now: Choices,
  phones: readonly Phone[],
): CommunicationPreference[][] {
  const changed = changedIn(choicesIn(items), now);
  const change = (type: string, optIn: boolean, value = itemOf(items, type)?.value ?? '') =>
    entry(type, optIn, value, itemOf(items, type)?.consentVersion);

  const planChannels = [
    ...(changed.planEmail ? [change('myPlanEmail', now.planEmail)] : []),
    ...(changed.planText ? [change('myPlanSms', now.planText, plainNumber(now.textNumber))] : []),
  ];
  const kind = kindOfNumber(phones, now.callNumber);
  const withdrawn = calledIn(items)
    .filter(({ value }) => !(now.calls && isSameNumber(value, now.callNumber)))
    .map(({ type, value, consentVersion }) =>
      entry(type === 'TCPA' ? kindOfNumber(phones, value) : type, false, value, consentVersion),
    );
  const calls = [
    ...(changed.calls && now.calls
      ? [entry(kind, true, plainNumber(now.callNumber), consentFor(items, kind).version)]
      : []),
    ...(changed.calls ? withdrawn : []),
  ];

  const { partnerEmail, partnerPhone } = changed;
  const partner = {
    ...change('ZEROZUZ', now.partnerEmail || now.partnerPhone),
    ...(partnerEmail && { emailConsentAccepted: now.partnerEmail }),
    ...(partnerPhone && { phoneConsentAccepted: now.partnerPhone }),
  };
  const first = [
    ...(changed.paperless ? [change('EOB', now.paperless)] : []),
    ...(planChannels.length ? [{ type: 'MYPLAN', channels: planChannels }] : []),
    ...calls.slice(0, 1).map(call => ({ type: 'TCPA', channels: [call] })),
    ...(partnerEmail || partnerPhone ? [partner] : []),
  ];
  const others = calls.slice(1).map(call => [{ type: 'TCPA', channels: [call] }]);
  return [first, ...others].filter(update => update.length);
}
