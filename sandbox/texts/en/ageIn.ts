import type { AgeInTexts } from '../../../src/texts/ageIn';
import { phones } from '../../../src/texts/phones';
import { ageInStartLinks } from '../ageInLinks';
import { ageInChecklist } from './ageInChecklist';
import { ageInEducation } from './ageInEducation';
import { ageInQuiz } from './ageInQuiz';

export const ageInData: AgeInTexts = {
  ...ageInStartLinks,
  ...ageInChecklist,
  ...ageInEducation,
  ...ageInQuiz,
  signUpBy: 'Sign up by [deadline]',
  signUpFrom: 'Sign-up opens [opens]',
  youTurn65: 'You turn 65 on [day].',
  youWere65: 'You turned 65 on [day].',
  helpedTurns65: '[name] turns 65 on [day].',
  helpedWas65: '[name] turned 65 on [day].',
  aheadText: 'Sign up for Medicare between [opens] and [deadline], and your coverage starts on [cover].',
  openText: 'Sign up for Medicare now, and your coverage starts on [cover].',
  inTimeNote: 'Sign-up closes on [closes], but if you wait, your coverage starts later.',
  lateText: 'Sign up for Medicare this month, and your coverage starts on [cover].',
  lateNote: 'Each month of waiting moves the start by a month. Sign-up closes on [closes].',
  missedText: 'The next sign-up for Medicare runs from [opens] to [closes]. Coverage starts the month after.',
  missedNote:
    'Waiting can make Part B cost more for good. If you have had coverage through work, you may not have to wait: call us.',
  againNote:
    'Sign-up closes on [closes]. The next one is in January, and waiting can make Part B cost more for good.',
  noBirthdayTitle: 'Sign up before you turn 65',
  noBirthdayText:
    'Sign-up for Medicare opens three months before the month of your 65th birthday. Sign up in those three months, and your coverage starts with that month.',
  noBirthdayNote: 'Born on the first of a month? Then everything is a month earlier.',
  coveredTitle: 'You have Medicare',
  coveredText: 'You don’t have to sign up again. If you have a question about your plan, call us.',

  medicareMadeEasierTitle: 'Medicare in three steps',
  medicareMadeEasierSubText: 'Learn, choose, sign up: each in its time.',
  stepWithTime: '[when]: [step]',
  now: 'Now',
  next: 'Next',
  last: 'Last',
  from: 'From [day]',
  by: 'By [day]',
  workTitle: 'Covered through work?',
  workText:
    'If you or your spouse still work and have a plan from that job, you may be able to wait without paying more later. <b>Ask before your deadline:</b> in a small company, Medicare has to pay first.',

  advisorTitle: 'Talk it over with someone',
  advisorText:
    'Our advisors know the dates, the costs and the plans. It’s free, and you don’t have to buy anything.',
  agencyText: 'Your own agency helps you with Medicare.',
  advisorHours: `They answer ${phones.advisors.hours.en}`,
  tty: `Hearing or speech (TTY): ${phones.tty.number}`,
};
