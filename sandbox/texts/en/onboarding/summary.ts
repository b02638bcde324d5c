import type { SummaryTexts } from '../../../../src/texts/onboarding/summary';

const takeTour = 'Take the tour';
const chooseDoctor = 'Choose a doctor';
const doctorTitle = 'Choose your primary care doctor';
const doctorTitlePPO = 'Find a doctor who knows you';
const whatItCovers = 'See what your plan covers';

export const summary: SummaryTexts = {
  surveyEnd: 'That’s all about your health for now',
  tourEnd: 'That’s your plan in brief',
  accountEnd: 'Your account is set up',
  hraCompletedTitle: 'You know what to expect',
  hraCompletedDescription:
    'The questions themselves are still to come. Answer them here, or call us, when you have ten minutes.',
  leftToDo: 'What’s left can wait until it suits you.',
  nothingLeft: 'You’ve done all your first steps.',
  backToHome: 'Back to home',

  finishAccountHeader: 'Set up your account',
  finishAccountHeaderGrpPreAca: 'Check your account',
  finishAccountSubHeader: 'Tell us how to reach you, and what you’d rather read online.',
  finishAccountSubHeaderGrpPreAca: 'Make sure that we have your right address, email and phone number.',
  dashboardSection1ButtonM: 'Set up my account',
  dashboardSection2ButtonGrpPreAca: 'Check my account',

  dashboardSection2GrpPreAca: whatItCovers,
  explorePlan: 'Explore your plan',
  explorePlanGrpPreAca: whatItCovers,
  explorePlanDesc: 'See what your Medicare plan pays, and what it has for you beyond doctor visits.',
  explorePlanDescriptionGroup: 'See what a visit costs you, and which doctors work with your plan.',
  explorePlanDescriptionIU65: 'See what a visit costs, where to go and what your plan pays.',
  dashboardSection2ButtonMORV: takeTour,
  learnMoreButtonGrpPreAca: takeTour,
  learnMoreButton: takeTour,
  exploreNow: takeTour,

  pcpTitle: doctorTitle,
  pcpTitlePPO: doctorTitlePPO,
  pcpModuleDesc: 'Someone who knows you and leads you to the right specialist.',
  pcpModuleDescPPO: 'Your plan doesn’t ask for one. It still helps to see the same doctor each time.',
  pcpModuleDescButton: chooseDoctor,
  accountCompletePrimaryCareLabel: doctorTitle,
  accountCompletePrimaryCareLabelPPO: doctorTitlePPO,
  healthSurveyDesc: 'Someone to call first when something is wrong.',
  healthSurveyButton: chooseDoctor,

  contactSection: 'How we reach you',
  communicationSection: 'What we may send you',
};
