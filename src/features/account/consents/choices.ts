import { isSameNumber } from '@/member/account/contacts';
import type { CommunicationPreferenceItem } from '@/member/account/preferences';

/** How the member wants to be contacted. Each consent is independent of the others. */
export interface Choices {
  /** Letters in the app, with an email for each. */
  paperless: boolean;
  planEmail: boolean;
  planText: boolean;
  textNumber: string;
  calls: boolean;
  callNumber: string;
  /** Consents for the plan's partner. */
  partnerEmail: boolean;
  partnerPhone: boolean;
}

type Items = readonly CommunicationPreferenceItem[];

export const itemOf = (items: Items, type: string) => items.find(item => item.type === type);

/** The numbers that the plan may use for sales calls. */
const SALES = ['HOME', 'MOBILE', 'TCPA'] as const;
export const calledIn = (items: Items) =>
  SALES.flatMap(type => itemOf(items, type) ?? []).filter(({ optIn, value }) => optIn && value);

/** The choices that the plan has stored. */
export function choicesIn(items: Items, numbers: { text?: string; call?: string } = {}): Choices {
  const eob = itemOf(items, 'EOB');
  const email = itemOf(items, 'myPlanEmail');
  const text = itemOf(items, 'myPlanSms');
  const partner = itemOf(items, 'ZEROZUZ');
  const [called] = calledIn(items);
  return {
    // Without a confirmed address, the plan can't send emails there, so letters still come on paper.
    paperless: eob?.optIn === true && eob.verified === true,
    planEmail: email?.optIn === true && email.value !== '',
    planText: text?.optIn === true,
    textNumber: text?.value || (numbers.text ?? ''),
    calls: called !== undefined,
    callNumber: called?.value ?? numbers.call ?? '',
    partnerEmail: partner?.emailConsentAccepted === true,
    partnerPhone: partner?.phoneConsentAccepted === true,
  };
}

/** The consents that the member has changed. */
export function changedIn(before: Choices, now: Choices) {
  const hasNumber = (isOn: boolean, one: string, other: string) => isOn && !isSameNumber(one, other);
  return {
    paperless: before.paperless !== now.paperless,
    planEmail: before.planEmail !== now.planEmail,
    planText: before.planText !== now.planText || hasNumber(now.planText, before.textNumber, now.textNumber),
    calls: before.calls !== now.calls || hasNumber(now.calls, before.callNumber, now.callNumber),
    partnerEmail: before.partnerEmail !== now.partnerEmail,
    partnerPhone: before.partnerPhone !== now.partnerPhone,
  };
}

export const isChanged = (before: Choices, now: Choices) =>
  Object.values(changedIn(before, now)).includes(true);
