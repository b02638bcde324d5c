import type { EventRecord } from '@/services/member/session';

/** Where members can press, as the back end calls it, and the keys of what they press there. */
const PLACES: readonly (readonly [capability: string, subCapability: string, ...keys: string[]])[] = [
  ['DASHBOARD', 'QUICK_LINKS', 'myPlan', 'myCare', 'myZerozuz', 'ThirdParty'],
  ['COVERAGE', 'NAVIGATION', 'idCard', 'benefits', 'deductibles', 'accumwiseDeductibles', 'planBreakdown'],
  ['COVERAGE', 'COVERAGE_BREAKDOWN', 'benefits.dental', 'benefits.vision', 'benefits.hearing'],
  ['COVERAGE', 'COVERAGE_BREAKDOWN', 'benefits.pharmacy', 'dental', 'vision'],
  ['CLAIMS', 'NAVIGATION', 'claims', 'appeals'],
  ['CLAIMS', 'PREAPPROVED_AUTHORIZATIONS', 'authorizations', 'preApproval'],
  ['PAYMENTS', 'NAVIGATION', 'Payments'],
  ['DOCUMENTS', 'NAVIGATION', 'documentsAndForms', 'taxStatements', 'healthStatements'],
  ['GET_CARE', 'NAVIGATION', 'findCare', 'urgentCare', 'careTeam', 'careManagement', 'virtualZerozuz'],
  ['REWARDS', 'NAVIGATION', 'rewardsCenter', 'discountPrograms', 'commercialRewards', 'rewardsHistory'],
  ['REWARDS', 'NAVIGATION', 'rewardsRedemption', 'myHealthyActivities'],
  ['MY_ACCOUNT', 'MENU', 'privacySecurity', 'caregivers', 'planOverview', 'otherInsurance', 'legalSettings'],
  ['MY_ACCOUNT', 'MENU', 'personalInformation', 'communicationPreference', 'dataSharing', 'logout'],
];

/** "idCard" is "ID_CARD", and "benefits.dental" is "DENTAL". */
const eventWord = (key: string) =>
  key
    .replace('benefits.', '')
    .replace(/([a-z])([A-Z])/g, '$1_$2')
    .toUpperCase();

/** What the back end learns of a press on the item with this key; nothing for a key that it doesn't count. */
export function fetchEvent(eventKey: string): EventRecord | undefined {
  const [capability, subCapability] = PLACES.find(([, , ...keys]) => keys.includes(eventKey)) ?? [];
  return capability ? { capability, subCapability, subSubCapability: eventWord(eventKey) } : undefined;
}

/** The same for an item that stands on several pages: the event names the page and its part too. */
export function getEventObject(part: string, page: string, eventKey: string): EventRecord | undefined {
  const event = fetchEvent(eventKey);
  const place = part && page ? `${page}_${part}_` : '';
  return event && { ...event, subSubCapability: `${place}${event.subSubCapability}` };
}
