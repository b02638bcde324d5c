/*
 * Holds the English wording for the benefits pages: search, cost sharing, vision and dental care,
 * hearing aids, documents and cancelling a plan. Two parts are imported: the English entry of
 * everydayWords and the whole of benefitPapers, spread in among the strings. The cost sentences
 * work as templates. Bracketed names such as [amount] and [share] are left in the text as they
 * stand, so whoever shows a sentence has to replace them first. The same situations are worded
 * twice, once speaking to the member and once, under yearOf, about a person called [name].
 */
import type { BenefitsTexts } from '../../../src/texts/benefits';
import { everydayWords } from '../everydayWords';
import { benefitPapers } from '../links';

/**
 * With $200 for [amount] and 20% for [share], deductibleFirst ends: You pay that first, then 20%.
 * shareBelow also fits the [share] slot, giving: then the share below. yearOf repeats the five
 * keys from deductibleFirst to maximumLeavesOut, so a change to one wording needs its twin changed
 * too. The maximum texts separate care that is now free, counted care in general, and care that
 * still costs. benefitPapers is spread midway, so it would replace equal keys above it and yield
 * to those below. Two line breaks split cancelPlanSteps into three lines.
 */
export const benefits: BenefitsTexts = {
  whatsCovered: 'What’s covered',
  searchPlaceholder: 'Search, such as X-ray',
  noResults: 'Nothing found',
  noResultsMessage: 'Try another word, or look through the categories. Your plan may still cover it: ask us.',
  coveredMedicines: 'See which medicines are covered',
  everydayWords: everydayWords.en,
  wholeCategory: 'Everything in this category',

  coverageBannerTitle: 'Your plan year',
  coveragePeriod: '[from] to [to]',
  deductiblesLabel: 'To pay first (deductible)',
  outOfNetworkLabel: 'The most to pay in a year',
  limitReached: 'Reached for this year: care that counts toward it costs nothing in the network.',
  coinsuranceLabel: 'To pay after the deductible',
  deductibleFirst: 'You have [amount] of your deductible left. You pay that first, then [share].',
  deductibleMet: 'Your deductible is paid. You pay only [share].',
  maximumPaysThis:
    'You have reached your out-of-pocket maximum. For the rest of the year, you pay nothing for this in your network. After that, you pay the price below again.',
  maximumReached:
    'You have reached your out-of-pocket maximum. For the rest of the year, you pay nothing for care in your network that counts toward it.',
  maximumLeavesOut:
    'You have reached your out-of-pocket maximum, but this care doesn’t count toward it. You still pay the price below.',
  yearOf: {
    deductibleFirst: '[name] has [amount] of the deductible left. That comes first, then [share].',
    deductibleMet: '[name]’s deductible is paid. What is left to pay is [share].',
    maximumPaysThis:
      '[name] has reached the out-of-pocket maximum. For the rest of the year, this costs nothing in the network. After that, the price below holds again.',
    maximumReached:
      '[name] has reached the out-of-pocket maximum. For the rest of the year, care in the network that counts toward it costs nothing.',
    maximumLeavesOut:
      '[name] has reached the out-of-pocket maximum, but this care doesn’t count toward it. The price below is still to be paid.',
  },
  shareBelow: 'the share below',

  selectTitle: 'Category',
  findWhoDoesIt: 'Find care near you',
  nothingListed: 'No benefits to show',
  nothingListedMessage: 'Once your plan’s benefits are here, you will see what is covered and what it costs.',
  vision: 'Vision',
  dental: 'Dental',
  forChildren: 'For children until they turn 19.',
  forEverybody: 'For children and adults.',
  pediatricVision: 'Eye care for children',
  pediatricDental: 'Dental care for children',
  adultDental: 'Dental care for adults',
  viewCareBenefits: 'See what is covered (PDF)',
  currentEffectiveYr: '',

  weydHeader: 'Eye care beyond Medicare',
  weydVisionDesc: 'Your plan helps to pay for eye exams and glasses.',
  weydHearingHeader: 'Hearing aids',
  weydHearingDesc: 'Your plan gives you an allowance for hearing aids.',
  weydDentalHeader: 'Dental care beyond Medicare',
  weydDentalDesc: 'Your plan pays for cleanings and helps with fillings and crowns.',
  weydDwnldButnText: 'Read the summary (PDF)',
  ...benefitPapers,

  dentalIntroduction: 'What your plan pays for your teeth, and who can look after them.',
  dentalPaper: 'What is covered (PDF)',
  findADentist: 'Find a dentist',
  dentalQuestions: 'Common questions',
  dentalIdCard: 'Your ID card',

  videoTitle: 'Your plan at a glance',
  videoDetail: 'What is covered, what it costs and where to start.',
  goToBenefits: 'See all benefits',

  popularSectionTitle: 'More about your plan',
  popularSectionDocumentAndFormsTitle: 'Documents and forms',
  documentAndFormsDescription: 'All the fine print of your plan',
  careProgramTitle: 'Care programs',
  careProgramDescription: 'Help with a condition, from a nurse who knows you',
  downloadOverview: 'Download an overview (PDF)',
  medSuppBenefitsPlan: 'Your supplement plan (PDF)',
  cancelPlan: 'Need to cancel your plan?',
  cancelPlanSteps:
    'If you bought your plan from the marketplace, cancel it there. We can’t do it for you.\nIf you bought it from us, call the number on your ID card.\nMake sure that your next plan has started. After you cancel, you may have to wait until the next enrollment period.',
};
