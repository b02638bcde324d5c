import type { TaskTexts } from '../../../../src/texts/onboarding/tasks';

export const tasks: TaskTexts = {
  heading: 'Get started with your plan',
  lead: 'A few minutes now will save you time when you need care.',
  done: 'Done',
  showMore: 'Show more',
  showLess: 'Show less',
  notRightNow: 'Not right now',
  dontAskAgain: 'Don’t ask again',
  ubypUnavailableTitle:
    'We can’t show your <b>first steps</b> right now. They’ll be here when you come back.',
  surveyOnWeb: 'Take the health survey on our website',
  registerOnWeb: 'Register for health programs',

  ACCOUNT_SET_UP_title: 'Set up your account',
  ACCOUNT_SET_UP_text: 'Tell us how to reach you and which mail you’d rather read online.',
  ACCOUNT_SET_UP_button: 'Set up my account',
  EXPLORE_MY_PLAN_title: 'Explore your plan',
  EXPLORE_MY_PLAN_text: 'See what a visit costs, where to go and what your plan pays.',
  EXPLORE_MY_PLAN_button: 'Take the tour',
  HEALTH_SURVEY_title: 'Tell us about your health',
  HEALTH_SURVEY_text: 'Two short questions, so we can show you what fits you.',
  HEALTH_SURVEY_textM: 'Once a year we ask how you are, and who could help.',
  HEALTH_SURVEY_button: 'Answer the questions',
  SELECT_MY_PCP_title: 'Choose your primary care doctor',
  SELECT_MY_PCP_text: 'Someone who knows you and leads you to the right specialist.',
  SELECT_MY_PCP_button: 'Choose a doctor',
  MEDICARE_AGEIN_TASK_title: 'Get ready for Medicare',
  MEDICARE_AGEIN_TASK_text: 'Find out what changes when you turn 65, and what to do when.',
  MEDICARE_AGEIN_TASK_button: 'See what to do',
};
