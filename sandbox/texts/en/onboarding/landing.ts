import type { LandingTexts } from '../../../../src/texts/onboarding/landing';

export const landing: LandingTexts = {
  dashboardTitle: 'Let’s set up your plan',
  timeInAll: '<b>About [minutes] [minutes:minute|minutes]</b> in all.',
  dasboardDesc: 'Stop when you like: we keep your place.',
  noTimeNow: '<b>No time now?</b> Your plan already works. You’ll find these tasks on your home page.',
  toHome: 'Go to my home page',
  allDoneTitle: 'You’re all set',
  allDone: 'You’ve done all your first steps. Your plan is ready when you need it.',
  nearlyDoneTitle: 'Nearly done',
  restAtHome: 'You’ll find the rest on your home page.',
  tourAgain: 'See the tour of your plan again',
  noStepsTitle: 'Nothing to set up',
  noSteps: 'Your plan already works. You don’t have to do anything.',

  dashboardSection1: 'Set up your account',
  dashboardSection1Time: '[minutes] [minutes:minute|minutes] · how we reach you',
  dashboardSubSection1:
    'Check your address and phone number. Then choose what comes by email, by text or on paper.',
  dashboardSection1Button: 'Start account set-up',
  dashboardSection2: 'Explore your plan',
  dashboardSection2Time: '[minutes] [minutes:minute|minutes] · costs, doctors, medicine',
  dashboardSubSection2: 'See what a visit costs you, where to go for care and what your plan pays.',
  dashboardSection2Button: 'Start now',
  dashboardSection3: 'Tell us about your health',
  dashboardSection3Time: '[minutes] [minutes:minute|minutes] · how you feel',
  dashboardSubSection3:
    'We ask how you are, so that we can suggest help that fits. You can skip the questions.',
  dashboardSection3Button: 'Start with my health',
};
