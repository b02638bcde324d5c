import { createSelector } from 'reselect';
import type { CommunicationPreference } from '@/services/member/aboutMember';
import { myAccount } from '../account';
import { getEmailInfo, getPhone, isSameNumber, plainNumber } from './contacts';

/** One way in which the plan may contact the member, and what they have agreed to. */
export interface CommunicationPreferenceItem {
  type: string;
  optIn: boolean;
  /** The email address or the phone number. */
  value: string;
  consentVerbiage: string;
  /** The version of that wording; null if the plan gives none. */
  consentVersion: number | null;
  userConsentStatus: CommunicationPreference['userConsentStatus'] | null;
  /** Only for email addresses. */
  verified?: boolean;
  /** Only for the plan's partner. */
  emailConsentAccepted?: boolean;
  phoneConsentAccepted?: boolean;
}

interface Known {
  email: ReturnType<typeof getEmailInfo>;
  phones: ReturnType<typeof getPhone>;
  optIns: readonly { type?: string; optIn?: boolean }[];
}

const versionOf = (version: unknown) => (Number.isInteger(version) ? (version as number) : null);

/** A consent for another number doesn't apply to the current one. */
function withNumber(item: CommunicationPreferenceItem, number: string | undefined) {
  const isOther = number !== undefined && !isSameNumber(number, item.value);
  return isOther ? { ...item, value: plainNumber(number), optIn: false } : item;
}

function itemOf(given: CommunicationPreference, parent: string, { email, phones, optIns }: Known) {
  const numberOf = (kind: string) =>
    phones.find(({ telephoneTypeCode }) => telephoneTypeCode === kind)?.fullNumber;
  const optInOf = (type: string) => optIns.find(optIn => optIn.type === type)?.optIn;
  const item: CommunicationPreferenceItem = {
    type: given.type,
    optIn: given.optIn === true,
    value: plainNumber(given.value),
    consentVerbiage: given.consentVerbiage ?? '',
    consentVersion: versionOf(given.consentVersion),
    userConsentStatus: given.userConsentStatus ?? null,
  };
  switch (given.type) {
    case 'EOB':
      return { ...item, optIn: optInOf('EOB') ?? item.optIn, value: email.email, verified: email.verified };
    case 'myPlanEmail':
      return { ...item, value: email.email, verified: email.verified };
    case 'myPlanSms':
      return withNumber({ ...item, optIn: optInOf('SMS') ?? item.optIn }, numberOf('MOB'));
    case 'ZEROZUZ': {
      const { emailConsentAccepted, phoneConsentAccepted } = given;
      return { ...item, emailConsentAccepted, phoneConsentAccepted };
    }
  }
  if (parent !== 'TCPA' || !phones.length) return item;
  if (given.type === 'HOME') return withNumber(item, numberOf('HOM'));
  return given.type === 'MOBILE' ? withNumber(item, numberOf('MOB')) : { ...item, type: 'TCPA' };
}

/** A flat list, including those that the plan groups; undefined until it has answered. */
export const getCommunicationPref = createSelector(
  [
    (root: object) => myAccount.read(root).getPreferencesSuccess?.data,
    getEmailInfo,
    getPhone,
    (root: object) => myAccount.read(root).optInSuccess?.data,
  ],
  (preferences, email, phones, optIns = []): readonly CommunicationPreferenceItem[] | undefined =>
    preferences?.flatMap(preference =>
      (preference.channels ?? [preference]).map(given =>
        itemOf(given, preference.type, { email, phones, optIns }),
      ),
    ),
);
