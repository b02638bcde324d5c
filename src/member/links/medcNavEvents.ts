import type { EventRecord } from '@/services/member/session';

/** Places where members can press something, in the back end's words, and the keys of the items there. */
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

/** The event for a press on the item with this key; undefined if the back end doesn't count it. */
export function fetchEvent(eventKey: string): EventRecord | undefined {
  const [capability, subCapability] = PLACES.find(([, , ...keys]) => keys.includes(eventKey)) ?? [];
  return capability ? { capability, subCapability, subSubCapability: eventWord(eventKey) } : undefined;
}

/** The same for an item that is on several pages: the event also names the page and its part. */
export function getEventObject(part: string, page: string, eventKey: string): EventRecord | undefined {
  const event = fetchEvent(eventKey);
  const place = part && page ? `${page}_${part}_` : '';
  return event && { ...event, subSubCapability: `${place}${event.subSubCapability}` };
}
