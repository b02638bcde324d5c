import type { DestinationTexts } from '../../../src/texts/destinations';

/** The descriptions of the quick links. */
export const destinations: DestinationTexts = {
  myZerozuzSubHeader: 'Virtual care',
  virtualZerozuz: 'Zerozuz Virtual Care',
  idCardDesc: 'Show it, save it or order a new one',
  benefitsDesc: 'What your plan pays for',
  deductiblesDesc: 'How much you have paid, and how much is left',
  accumwiseDeductiblesDesc: 'How much you have paid, and how much is left',
  hsaDesc: 'Accounts for health costs, and money back',
  claimsDesc: 'What was billed, and what you may owe',
  appealsDesc: 'Ask us to look at a decision again',
  authorizationsDesc: 'Care that the plan approves first',
  pharmacyResourcesDesc: 'How your plan pays for medicines',
  dentalEducationDesc: 'How your plan pays for your teeth',
  paymentsDesc: 'Pay your premium, see past payments',
  documentsAndFormsDesc: 'Plan documents and forms to fill in',
  healthStatementsDesc: 'What was billed and paid, by month or year',
  findCareDesc: 'Doctors, hospitals and pharmacies',
  careTeamDesc: 'Your doctors and the people who help you',
  caregiverDesc: 'Who may see your plan or act for you',
  rewardsCenterDesc: 'What you earn by staying healthy',
  careManagementDesc: 'Talk about your health, free of charge',
  careLaunchpadDesc: 'What would do you good this year',
  myPrescriptionsDesc: 'Order refills, see prices',
  discountProgramsDesc: 'Save on fitness, glasses and more',
};
