/*
 * Builds the English texts for staying well: the wellness page, two sets of recommended check-ups
 * and the mental health page. The page objects start from imported entries and add the words. The
 * check-ups take another way: wording is handed to screeningsIn or medicareScreeningsIn under the
 * name of each check-up, and the rows they return are what gets exported. Both calls run when the
 * module loads, so the shared strings vaccines and bones have to be declared above them.
 */
import type { CareConditionTexts, GuidelineTexts, WellnessTexts } from '../../../src/texts/careWellness';
import { discounts } from '../../members/brandOf';
import { conditionPages, wellnessPages } from '../links';
import { medicareScreeningsIn, screeningsIn } from '../screenings';

/**
 * wellnessPages comes first, so equal keys below would win. In section four, keys ending in M or P
 * are alternatives to the key without the letter: the second program is gyms nearby, a Medicare
 * gym offer or a doctor search. The suffixed sets don't cover the same keys for each program, so
 * check which exist before choosing one. In guidelinesFor, [name] and [age] are left to be
 * replaced: with Ana and 52 it begins: For Ana, age 52.
 */
export const wellness: WellnessTexts = {
  ...wellnessPages,
  healthAndWellnessTitle: 'Stay well',
  sectionOneTitle: 'How healthy are you?',
  sectionOneText: 'Ten minutes of questions show what you do well and what would help you most.',
  sectionOneUpdatedCardButtonText: 'Get started now',
  sectionOneCardButtonTextCompleted: 'See your results',
  findDoctorTitle: 'Start the year with a check-up',
  findDoctorText: 'Your plan pays for one wellness visit a year, in full.',
  findDoctorButton: 'Find a doctor',
  dsnpTitle: 'Your care plan',
  dsnpBody: 'What you and your care team have agreed on.',
  dsnpCTAButton: 'Read my care plan',
  healthAndWellnessVideosTitle: 'Worth watching',
  healthAndWellnessVideosContent: 'Two minutes each.',
  guidelinesTitle: 'Recommended check-ups',
  guidelinesFor: 'For [name], age [age]. A doctor may suggest others.',
  guidelinesWho: 'Whose check-ups?',
  guidelinesNone: 'Ask a doctor which check-ups are right.',
  healthyLivingPlan: 'See your care checklist',
  guidelinesLearnMore: 'See what check-ups earn',
  pointsTitle: 'What keeps people well',
  pointScreenings: 'Go to your check-ups',
  pointCondition: 'Get help with a long-term illness',
  pointWeight: 'Keep a healthy weight',
  pointFood: 'Eat well and move',
  pointSubstances: 'Be careful with alcohol and tobacco',
  pointWellbeing: 'Look after your mental health',
  sectionThreeHeader: 'Track your progress',
  sectionThreeSubHeader: 'Steps, sleep and weight in one place.',
  sectionThreeFirstButtonText: 'Connect a device',
  sectionThreeSecondButtonText: 'Track online',
  sectionFourHeader: 'Programs for you',
  sectionFourFirstProgramTitle: 'Short courses',
  sectionFourFirstProgramText: 'On sleep, food and stress, at your own pace.',
  sectionFourFirstProgramLinkText: 'See what’s available',
  sectionFourSecondProgramTitle: 'Gyms near you',
  sectionFourSecondProgramText: 'Members pay less, or nothing at all.',
  sectionFourSecondProgramLinkText: 'Learn more',
  sectionFourFirstProgramTitleM: 'Schedule a nurse call',
  sectionFourFirstProgramTextM: 'About your care, your medicines and what comes next.',
  sectionFourFirstProgramLinkTextM: 'Schedule a call',
  sectionFourSecondProgramTitleM: 'SilverSneakers',
  sectionFourSecondProgramTextM: 'Gyms and classes for members on Medicare. They cost you nothing.',
  sectionFourSecondProgramTitleP: 'Doctors near you',
  sectionFourSecondProgramTextP: 'Find somebody for your next check-up.',
  sectionFourSecondProgramLinkTextP: 'Find a provider',
  sectionFourThreeProgramTitleP: 'Less stress',
  sectionFourThreeProgramTextP: 'Short exercises for calm days, with meQuilibrium.',
  sectionFourThreeProgramTitle: `Discounts with ${discounts}`,
  sectionFourThreeProgramText: 'On glasses, fresh food and sports.',
  sectionFourThreeProgramLinkText: 'Get started',
  sectionFourLinkText: 'View all',
  sectionFiveHeader: 'Your mental health matters',
  sectionFiveSubHeader: 'Help with worries, sleep or a hard time.',
  sectionFiveButtonText: 'Find help',
  newsTitle: 'Ten minutes of walking make a difference',
  newsText: 'What a short walk after lunch does for your blood sugar.',
  newsLinkText: 'Read the article',
};

/**
 * Shared by both sets of check-ups, so that the advice stays the same in each. A bullet with a
 * space on either side comes before each item: here a heading and three vaccines. laterVaccines
 * adds a fourth in the same form, so this string must not end in a bullet of its own.
 */
const vaccines = 'Vaccines. Ask them about: • Flu, every fall • Pneumonia, once • Shingles, two doses';
/**
 * Also used in both sets. The part before the bullet is the check-up and how often; the part after
 * it is a suggestion.
 */
const bones = 'Bone density, once • Ask whether you need it again';

/**
 * Wording for nine check-ups; the rows are whatever screeningsIn makes of it, and no age limits
 * are set here. How often a check-up is due is written into the sentences, such as every two years
 * for breast cancer screening, so a new interval means new words. Only wellness has a
 * descriptionTwo.
 */
export const guidelines: GuidelineTexts = {
  rows: screeningsIn({
    childVisit: {
      description:
        'Well-child visit, once a year. Ask them about: • Vaccines • Eyes and ears • Growth and weight',
    },
    wellness: {
      description:
        'Wellness visit, once a year. Ask them about: • Blood pressure • Vaccines • Sleep and worries',
      descriptionTwo: 'Your plan pays for it in full.',
    },
    breast: { description: 'Breast cancer screening, every two years • A mammogram takes 20 minutes' },
    cervix: { description: 'Cervical cancer screening, every three to five years' },
    colon: {
      description:
        'Colon cancer screening. Recommended screenings include: • A test at home, every year • A colonoscopy, every ten years',
    },
    blood: {
      description: 'Diabetes and cholesterol, every three years • One blood sample is enough for both',
    },
    vaccines: { description: vaccines },
    laterVaccines: { description: `${vaccines} • RSV, once` },
    bones: { description: bones },
  }),
};

/**
 * The Medicare set words six check-ups and has no childVisit, cervix or blood. Its colon text
 * names only the yearly test at home, where the other set adds a colonoscopy every ten years, so
 * the two aren't copies to be merged.
 */
export const guidelines2026: GuidelineTexts = {
  rows: medicareScreeningsIn({
    wellness: {
      description:
        'Medicare wellness visit, once a year. Ask them about: • Your medicines • Falls and balance • Memory and mood',
      descriptionTwo: 'Your plan pays for it in full.',
    },
    vaccines: { description: vaccines },
    laterVaccines: { description: `${vaccines} • RSV, once` },
    colon: { description: 'Colon cancer screening • A test at home, every year' },
    breast: { description: 'Breast cancer screening, every two years' },
    bones: { description: bones },
  }),
};

/**
 * Several keys repeat names from wellness with other words: sectionFiveHeader is about alcohol and
 * medicines here and about mental health there, so the two objects can't stand in for each other.
 * sectionThreeHeaderNew isn't a newer wording of sectionThreeHeader either: one offers a talk with
 * a nurse, the other tracking how you feel.
 */
export const templatePageContent: CareConditionTexts = {
  ...conditionPages,
  pageTitle: 'Mental health',
  heroTitle: 'You don’t have to face this alone',
  heroText: 'Our counselors listen, day and night. The call is free.',
  heroButton: 'Call a counselor',
  benefitsTitle: 'What your plan does for you',
  benefitOne: 'Talks with a therapist, in person or by video',
  benefitTwo: 'Help with alcohol, medicines or other drugs',
  benefitThree: 'A first visit without a referral',
  mentalCTATitle: 'A nurse who knows you',
  mentalCTABody: 'Your care manager helps with doctors, medicines and everyday life, by phone.',
  scheduleNowCTAm: 'Schedule a call',
  sectionThreeHeaderNew: 'Talk to a specialist nurse',
  sectionThreeSubHeaderNew: 'For worries or an illness that last. A nurse calls when it suits you.',
  sectionThreeButtonText: 'Schedule now',
  sectionFourHeader: 'What doctors suggest',
  estimatedCost: 'Estimated Cost',
  rewards: 'Rewards',
  lastVisit: 'Last Visit',
  scheduleNow: 'Schedule Now',
  sectionThreeHeader: 'Track how you feel',
  sectionThreeSubHeader: 'A minute a day shows what helps you.',
  sectionThreeFirstButtonText: 'Connect a device',
  sectionThreeSecondButtonText: 'Track online',
  programsTitle: 'Help within your reach',
  sectionSixFirstProgramTitle: 'Lucet',
  sectionSixFirstProgramText: 'Our partner for mental health finds the right help with you.',
  sectionSixFirstProgramLinkText: 'Go to Lucet',
  providerTitle: 'Find a professional',
  providerText: 'Therapists, psychiatrists and centers in your network.',
  providerButton: 'See types of care',
  sectionFiveHeader: 'Help with alcohol and medicines',
  sectionFiveSubHeader: 'Short lessons on alcohol and medicines, for you or somebody close.',
  sectionFiveButtonText: 'Start learning today',
  sectionEightTitle: 'Sleep better in six weeks',
  sectionEightText: 'A program with a coach, free for members.',
  sectionEightSecondArticleLinkText: 'Take me to the program',
};
