import { isSameNumber, plainNumber, writeNumber } from '@/member/account/contacts';
import type { CommunicationPreferenceItem } from '@/member/account/preferences';
import type { CommunicationPreference } from '@/services/member/aboutMember';
import { type Choices, calledIn, changedIn, choicesIn, itemOf } from './choices';

type Items = readonly CommunicationPreferenceItem[];
type Phone = { label: string; type: 'MOB' | 'HOM' };

/** Where to find the wording of a consent. If one kind of number has none, the wording for the other applies. */
const SOURCES = {
  HOME: ['HOME', 'MOBILE', 'TCPA'],
  MOBILE: ['MOBILE', 'HOME', 'TCPA'],
} as const;

/** A plan may send the version without the text, or the text without the version. */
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
  // The plan records which version the member agreed to. Versions start at 1.
  consentVersion: consentVersion || undefined,
  userConsentStatus: optIn,
  value,
});

export const writeNumbers = (numbers: readonly string[]) => numbers.map(writeNumber).join(', ');

export const kindOfNumber = (phones: readonly Phone[], number: string) =>
  phones.find(({ label }) => isSameNumber(label, number))?.type === 'HOM' ? 'HOME' : 'MOBILE';

/**
 * The requests that tell the plan about the member's choices. A request can only hold one number for calls, so each
 * further number that must no longer be called has its own request.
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
