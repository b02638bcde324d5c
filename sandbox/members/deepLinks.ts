/*
 * Builds one lookup table from the path of a link, such as "open/claims", to the destination it
 * opens and the params that go with it. Links that differ only in a name or two come from small
 * tables, whose entries are turned into pairs and spread among the links written out in full. This
 * happens once, when the module loads, so the constants must stand above the table that spreads
 * them. Where two entries have the same path, the later one silently replaces the earlier, so a
 * new path must be unique across all the tables.
 */
import type { DeepLink } from '../../src/services/member/session';

/** Pages that demo members don't get by themselves. For each generation, it has the routes and their screens. */
const OTHER_GENERATIONS: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  frog: {
    home: 'dashboard',
    claims: 'claimsList',
    benefits: 'benefits',
    deductibles: 'deductibles',
    hsa: 'hsa',
    idCard: 'idCard',
    careTeam: 'careTeam',
    findCare: 'findCare',
    healthStatements: 'healthStatements',
    messageCenter: 'messageCenter',
    chatView: 'chatBot',
    doctorMatch: 'findDoctors',
    documentsAndForms: 'reqDocumentsByMail',
    myAccount: 'myAccount',
  },
  digital: { home: 'Dashboard', myAccount: 'myAccount', rewardsCenter: 'carePrograms', Payments: 'payments' },
  navreimagined: { findCare: 'findCare', SupportScreen: 'support', myAccount: 'myAccount' },
  redesign: { appointmentScheduling: 'appointmentScheduling' },
};

/**
 * Gives each route of each layout its own path: "home" under "frog" becomes "open/home-frog", with
 * the destination "home" and the screen "dashboard". The layout has to be part of the path because
 * routes repeat: "myAccount" exists in three layouts, and without the ending only the last would
 * survive. flatMap removes just one level, so the result is a flat list of pairs, as
 * Object.fromEntries needs. The declared return type keeps each pair a tuple; otherwise TypeScript
 * would infer an array of mixed values. These pairs are spread last, so they win over a path
 * written by hand, such as "open/virtual-care-frog".
 */
const otherGenerations = Object.entries(OTHER_GENERATIONS).flatMap(([layout, screens]) =>
  Object.entries(screens).map(([destination, screen]): [string, DeepLink] => [
    `open/${destination}-${layout}`,
    { destination, params: { reason: 'PREVIEW', layout, screen } },
  ]),
);

/** The targets of letters about prices and medicines. */
const CARE_PAGES = {
  'what-care-costs': 'CostEstimateSOS',
  'price-of-a-service': 'CostEstimate',
  'for-you-1': 'specialty',
  'medicines-by-mail': 'pharmacyHomeDelivery',
};

/** The targets of letters about members' own details, which are pages of the account. */
const ACCOUNT_PAGES = {
  'contact-details': 'contactInformation',
  'messages-and-calls': 'communicationPreference',
  'outside-apps': 'dataSharing',
  'family-accounts': 'dependents',
};

/** Videos to which emails link. */
const FILMS = {
  'how-claims-work': 'claims',
  'your-plan-in-two-minutes': 'onboardingVideo',
  'for-you-2': 'maternity',
};

/**
 * All videos share one destination, and only the screen tells which one to play. "how-claims-work"
 * becomes "open/how-claims-work" with the screen "claims". The page "open/claims" has that screen
 * too, so a screen means little without its destination. The keys of the table become part of
 * links in emails, so renaming one breaks the links already sent. The neutral names are numbered
 * across tables: "for-you-1" is a care page, "for-you-2" a video and "for-you-3" is written out
 * below. A video named "for-you-3" would replace that link, because the videos are spread after
 * it.
 */
const films = Object.entries(FILMS).map(([link, screen]): [string, DeepLink] => [
  `open/${link}`,
  {
    destination: 'dedicatedVideoPage',
    params: { reason: 'VIDEO', screen, cta_location: 'deeplink', showWebView: true },
  },
]);

/**
 * The targets of links in the plan's emails: https://…/open/claims, or calveravaska://open/claims on a phone. Browsers keep
 * them in their history, so the names of some don't tell what care they are about.
 */
export const deepLinks: Readonly<Record<string, DeepLink>> = {
  'open/claims': { destination: 'claims', params: { reason: 'CLAIMS', screen: 'claims' } },
  'open/chat': { destination: 'chatView', params: { reason: 'CHAT', screen: 'chatBot' } },
  'open/appeals': { destination: 'appeals', params: { reason: 'CLAIMS', screen: 'appeals' } },
  'open/authorizations': {
    destination: 'authorizations',
    params: { reason: 'CLAIMS', screen: 'authorizations' },
  },
  'open/spending-by-month': {
    destination: 'deductibles',
    params: { reason: 'SPENDING', originalKey: 'planBreakdown', screen: '/planBreakdown' },
  },
  'open/benefits': { destination: 'benefits', params: { reason: 'BENEFITS', screen: 'benefits' } },
  'open/dental-benefits': {
    destination: 'dentalBenefits',
    params: { reason: 'BENEFITS', screen: 'dentalBenefits' },
  },
  'open/benefits-video': {
    destination: 'benefitsVideo',
    params: { reason: 'BENEFITS', screen: 'benefitsVideo' },
  },
  'open/find-care': { destination: 'findCare', params: { reason: 'FINDCARE', screen: 'findCare' } },
  'open/for-you-3': {
    destination: 'findCare',
    params: { reason: 'FINDCARE', screen: 'behavioralHealth' },
  },
  ...Object.fromEntries(
    Object.entries(CARE_PAGES).map(([page, screen]) => [
      `open/${page}`,
      { destination: 'findCare', params: { reason: 'FINDCARE', screen } },
    ]),
  ),
  'open/virtual-care': {
    destination: 'findCareVirtualHealth',
    params: { reason: 'FINDCAREVIRTUALHEALTH', screen: 'virtualVisit' },
  },
  'open/virtual-care-frog': {
    destination: 'findCareVirtualHealth',
    params: { reason: 'PREVIEW', layout: 'frog', screen: 'virtualVisit' },
  },
  // The doctor match opens these.
  ...Object.fromEntries(
    ['frog', 'navreimagined'].flatMap(layout => [
      [
        `open/provider-${layout}`,
        {
          destination: 'providerDetails',
          params: { reason: 'PREVIEW', layout, screen: 'providerDetails', providerKey: '2904' },
        },
      ],
      [
        `open/new-doctor-${layout}`,
        { destination: 'careTeam', params: { reason: 'PREVIEW', layout, screen: 'addPcp' } },
      ],
    ]),
  ),
  'open/support': { destination: 'SupportScreen', params: { reason: 'SUPPORT', screen: 'support' } },
  ...Object.fromEntries(films),
  'open/first-steps': {
    destination: 'unboxYourPlan',
    params: { reason: 'ONBOARDING', screen: 'UnBoxYourPlan' },
  },
  'open/turning-65': { destination: 'ageInHub', params: { reason: 'AGEIN', screen: 'AgeInStartup' } },
  'open/rewards': { destination: 'rewardsCenter', params: { reason: 'REWARDS', screen: 'rewardsCenter' } },
  'open/activities': {
    destination: 'rewardsCenter',
    params: { reason: 'REWARDS', screen: '/myHealthyActivities' },
  },
  'open/checklist': { destination: 'careLaunchpad', params: { reason: 'CAREPLAN', screen: '/careplan' } },
  'open/nurse-call': {
    destination: 'careManagement',
    params: { reason: 'CASEMANAGEMENT', screen: 'scheduler' },
  },
  'open/care-team': { destination: 'careTeam', params: { reason: 'CARETEAM', screen: '/mycareteam' } },
  'open/new-doctor': { destination: 'careTeam', params: { reason: 'CARETEAM', screen: 'addPcp' } },
  'open/caregivers': { destination: 'caregiver', params: { reason: 'CARETEAM', screen: 'caregiverLanding' } },
  ...Object.fromEntries(
    ['documentsAndForms', 'evidenceOfCoverage', 'taxStatements', 'healthStatements'].map(destination => [
      `open/${destination}`,
      { destination, params: { reason: 'DOCUMENTS' } },
    ]),
  ),
  'open/Payments': { destination: 'Payments', params: { reason: 'PAYMENTS', screen: 'Payments' } },
  'open/messages': { destination: 'messageCenter', params: { reason: 'MESSAGES', screen: 'messageCenter' } },
  'open/account': { destination: 'myAccount', params: { reason: 'ACCOUNT', screen: 'myAccount' } },
  ...Object.fromEntries(
    Object.entries(ACCOUNT_PAGES).map(([page, key]) => [
      `open/${page}`,
      {
        destination: 'myAccount',
        params: { reason: 'ACCOUNT', screen: 'myAccountDetailPages', data: { key } },
      },
    ]),
  ),
  'open/legal-papers': { destination: 'legalSettings', params: { reason: 'ACCOUNT' } },
  // Support asks members to open these.
  ...Object.fromEntries(
    ['notificationsView', 'notificationsPage', 'deviceInfo'].map(screen => [
      `open/${screen}`,
      { destination: 'pushNotifications', params: { reason: 'SUPPORT', layout: 'frog', screen } },
    ]),
  ),
  ...Object.fromEntries(otherGenerations),
};
