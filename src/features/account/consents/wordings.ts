import type { CommunicationPreferenceItem } from '@/member/account/preferences';
import { type Choices, changedIn, choicesIn, itemOf } from './choices';
import { consentFor, kindOfNumber } from './updates';

export interface Wording {
  /** The consent that this is the wording of. */
  key: keyof Choices;
  /** The address or number that it applies to. */
  value: string;
  /** The text of the consent in the plan's words. */
  html: string;
}

/** The wordings that the member must agree to before their choices are sent. Withdrawing a consent needs none. */
export function wordingsFor(
  items: readonly CommunicationPreferenceItem[],
  now: Choices,
  phones: Parameters<typeof kindOfNumber>[0],
): Wording[] {
  const changed = changedIn(choicesIn(items), now);
  const isPartnerAsked =
    (changed.partnerEmail && now.partnerEmail) || (changed.partnerPhone && now.partnerPhone);
  const given: readonly (readonly [key: keyof Choices, isGiven: boolean, value: string, html?: string])[] = [
    [
      'paperless',
      changed.paperless && now.paperless,
      itemOf(items, 'EOB')?.value ?? '',
      itemOf(items, 'EOB')?.consentVerbiage,
    ],
    [
      'calls',
      changed.calls && now.calls,
      now.callNumber,
      consentFor(items, kindOfNumber(phones, now.callNumber)).wording,
    ],
    [
      'planText',
      changed.planText && now.planText,
      now.textNumber,
      itemOf(items, 'myPlanSms')?.consentVerbiage,
    ],
    ['planEmail', changed.planEmail && now.planEmail, '', itemOf(items, 'myPlanEmail')?.consentVerbiage],
    ['partnerEmail', isPartnerAsked, '', itemOf(items, 'ZEROZUZ')?.consentVerbiage],
  ];
  return given.flatMap(([key, isGiven, value, html]) => (isGiven && html ? [{ key, value, html }] : []));
}
