import type { CareConditionTexts, GuidelineTexts, WellnessTexts } from '../../../src/texts/careWellness';
import { conditionPages, wellnessPages } from '../links';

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
  guidelinesTitle: 'Check-ups that are right for you',
  guidelinesFor: 'For [name], age [age]. Your doctor may suggest others.',
  guidelinesWho: 'Whose check-ups?',
  guidelinesNone: 'Ask a doctor which check-ups are right.',
  healthyLivingPlan: 'See your care checklist',
  pointsTitle: 'What keeps people well',
  pointScreenings: 'Go to your check-ups',
  pointCondition: 'Get help with a lasting illness',
  pointWeight: 'Keep a healthy weight',
  pointFood: 'Eat well and move',
  pointSubstances: 'Take care with alcohol and tobacco',
  pointWellbeing: 'Look after how you feel',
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
  sectionFourThreeProgramTitle: 'Discounts with Vaska365',
  sectionFourThreeProgramText: 'On glasses, fresh food and sports.',
  sectionFourThreeProgramLinkText: 'Get started',
  sectionFourLinkText: 'View all',
  sectionFiveHeader: 'Your mental health matters',
  sectionFiveSubHeader: 'Help with worries, sleep or a hard time.',
  sectionFiveButtonText: 'Find help',
  newsTitle: 'Ten minutes of walking count',
  newsText: 'What a short walk after lunch does for your blood sugar.',
  newsLinkText: 'Read the article',
};

export const guidelines: GuidelineTexts = {
  rows: [
    {
      to: 17,
      description:
        'Well-child visit, once a year. Ask them about: • Vaccines • Eyes and ears • Growth and weight',
    },
    {
      from: 18,
      description:
        'Wellness visit, once a year. Ask them about: • Blood pressure • Vaccines • Sleep and worries',
      descriptionTwo: 'Your plan pays for it in full.',
    },
    {
      from: 40,
      to: 74,
      sex: 'Female',
      description: 'Breast cancer screening, every two years • A mammogram takes 20 minutes',
    },
    {
      from: 21,
      to: 65,
      sex: 'Female',
      description: 'Cervical cancer screening, every three to five years',
    },
    {
      from: 45,
      to: 75,
      description:
        'Colon cancer screening. Recommended screenings include: • A test at home, every year • A colonoscopy, every ten years',
    },
    {
      from: 35,
      to: 70,
      description: 'Diabetes and cholesterol, every three years • One blood sample is enough for both',
    },
  ],
};

export const guidelines2026: GuidelineTexts = {
  rows: [
    {
      description:
        'Medicare wellness visit, once a year. Ask them about: • Your medicines • Falls and balance • Memory and mood',
      descriptionTwo: 'Your plan pays for it in full.',
    },
    {
      description:
        'Vaccines. Recommended screenings include: • Flu, every fall • Pneumonia, once • Shingles, two doses',
    },
    { to: 75, description: 'Colon cancer screening • A test at home, every year' },
    { to: 74, sex: 'Female', description: 'Breast cancer screening, every two years' },
    { from: 65, sex: 'Female', description: 'Bone density, once • Ask whether you need it again' },
  ],
};

export const templatePageContent: CareConditionTexts = {
  ...conditionPages,
  pageTitle: 'Feel well',
  heroTitle: 'You don’t have to manage alone',
  heroText: 'In a crisis, somebody listens at any hour. The call is free.',
  heroButton: 'Call 988',
  benefitsTitle: 'What your plan does for you',
  benefitOne: 'Talks with a therapist, in person or by video',
  benefitTwo: 'Help with alcohol, medicines or other drugs',
  benefitThree: 'A first talk without a referral',
  mentalCTATitle: 'A nurse who knows you',
  mentalCTABody: 'Your care manager helps with doctors, medicines and everyday life, by phone.',
  scheduleNowCTAm: 'Arrange a call',
  sectionThreeHeaderNew: 'Talk to a specialist nurse',
  sectionThreeSubHeaderNew: 'For when worries or an illness last. She calls you when it suits you.',
  sectionThreeButtonText: 'Schedule now',
  sectionThreeHeader: 'Track how you feel',
  sectionThreeSubHeader: 'A minute a day shows what does you good.',
  sectionThreeFirstButtonText: 'Connect a device',
  sectionThreeSecondButtonText: 'Track online',
  programsTitle: 'Help that is there for you',
  sectionSixFirstProgramTitle: 'Lucet',
  sectionSixFirstProgramText: 'Our partner for mental health finds the right help with you.',
  sectionSixFirstProgramLinkText: 'Go to Lucet',
  providerTitle: 'Find a professional',
  providerText: 'Therapists, psychiatrists and centers in your network.',
  providerButton: 'See types of care',
  sectionFiveHeader: 'When a habit gets too strong',
  sectionFiveSubHeader: 'Short lessons on alcohol and medicines, for you or somebody close.',
  sectionFiveButtonText: 'Start learning today',
  sectionEightTitle: 'Sleep better in six weeks',
  sectionEightText: 'A program with a coach, free for members.',
  sectionEightSecondArticleLinkText: 'Take me to the program',
};
