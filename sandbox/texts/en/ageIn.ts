/*
 * Puts all English texts about turning 65 into one flat object: links, checklist, education and
 * quiz come from their own modules, and the rest is written here. That rest follows a member
 * through time, from before sign-up opens, through the open months and a missed deadline, to being
 * covered, and adds texts for people insured through work. Figures set by law and phone numbers
 * are filled in when the module loads. Days and names stay in brackets, because they differ from
 * member to member.
 */
import type { AgeInTexts } from '../../../src/texts/ageIn';
import { law } from '../../../src/texts/law';
import { phones } from '../../../src/texts/phones';
import { ageInStartLinks } from '../ageInLinks';
import { ageInChecklist } from './ageInChecklist';
import { ageInEducation } from './ageInEducation';
import { ageInQuiz } from './ageInQuiz';

/**
 * The legal figures come from one place because several sentences share them: the company size
 * stands in three texts, and the months after work in two. Some other rules are written out in
 * words, such as 'three months before' and 'in January', so a change in the law means going
 * through the sentences as well.
 */
const { medicare } = law;

/**
 * The spreads come first, so a key written below replaces one of the same name from the other
 * modules, and among the spreads the later one wins. The `as const` on `askText` keeps its fixed
 * parts, such as [cover], visible to the type checker around the inserted number. Some headings
 * come in pairs, like `plansUntil` and `plansSoon`: one names a day, the other does without.
 * `noBirthdayText` has to work for any date: for a birthday on June 15, sign-up opens in March and
 * coverage starts in June. For June 1, it is February and May, as the note says.
 */
export const ageInData: AgeInTexts = {
  ...ageInStartLinks,
  ...ageInChecklist,
  ...ageInEducation,
  ...ageInQuiz,
  signUpBy: 'Sign up by [deadline]',
  signUpFrom: 'Sign-up for Part B opens [opens]',
  signUpButton: 'Sign up for Medicare',
  youTurn65: 'You turn 65 on [day].',
  youWere65: 'You turned 65 on [day].',
  helpedTurns65: '[name] turns 65 on [day].',
  helpedWas65: '[name] turned 65 on [day].',
  aheadText: 'Sign up for Medicare between [opens] and [deadline], and your coverage starts on [cover].',
  openText: 'Sign up for Medicare now, and your coverage starts on [cover].',
  inTimeNote: 'Sign-up closes on [closes], but if you wait, your coverage starts later.',
  lateText: 'Sign up for Medicare this month, and your coverage starts on [cover].',
  lateNote: 'Each month of waiting moves the start by a month. Sign-up closes on [closes].',
  missedText:
    'Sign up for Part A, the hospital, today: if it costs you nothing, it covers you starting [partA]. For Part B, the doctors, sign up from [opens] to [closes]. Coverage starts the month after.',
  missedNote:
    'Waiting can make Part B cost more for good. If you have had coverage through work, you may not have to wait: call us.',
  againNote:
    'Sign-up closes on [closes]. The next one is in January, and waiting can make Part B cost more for good.',
  noBirthdayTitle: 'Sign up before you turn 65',
  noBirthdayText:
    'Sign-up for Medicare opens three months before the month of your 65th birthday. Sign up in those three months, and your coverage starts with that month.',
  noBirthdayNote: 'Born on the first of a month? Then everything is a month earlier.',
  askBy: 'Ask at work by [deadline]',
  askText:
    `Your plan comes from a job. While you or your spouse work there, you may be able to sign up for Medicare later and pay no more. In a company with fewer than ${medicare.peopleInCompany} people you can’t: then sign up by that day, and coverage starts on [cover].` as const,
  anyDayTitle: 'You may not have to wait',
  anyDayText: `Your plan comes from a job. While you or your spouse work there, you can sign up for Medicare on any day, and for ${medicare.monthsAfterWork} months after. In a company with fewer than ${medicare.peopleInCompany} people Medicare has to pay first: call us now.`,
  signedUpTitle: 'You have signed up',
  signedUpText:
    'Your Medicare card comes by mail, with the day on which coverage starts. Tell us that day before you cancel your plan with us, so that you don’t pay twice or go without coverage.',
  coveredTitle: 'You have Medicare',
  coveredText: 'You don’t have to sign up again. If you have a question about your plan, call us.',

  medicareMadeEasierTitle: 'Medicare in three steps',
  medicareMadeEasierSubText: 'Learn, choose, sign up: each in its time.',
  stepWithTime: '[when]: [step]',
  now: 'Now',
  next: 'Next',
  last: 'Last',
  by: 'By [day]',
  workTitle: 'Covered through work?',
  workText: `If you or your spouse still work and have a plan from that job, you may be able to wait without paying more later. <b>Ask before your deadline:</b> in a company with fewer than ${medicare.peopleInCompany} people, Medicare has to pay first. <b>After work</b> you have ${medicare.monthsAfterWork} months for Part B, and ${medicare.monthsForPlans} for a plan for medicines. They begin when the job or its coverage ends, whichever comes first. COBRA and retiree plans don’t make them longer.`,
  datesTitle: 'Dates that save you money',
  datesText: 'They apply if you sign up by [deadline].',
  creditBy: 'Before [day]: tell the marketplace',
  creditNow: 'Now: tell the marketplace',
  creditText:
    'If you get a tax credit for your plan, it ends once you can have Medicare, even if you don’t sign up. You’ll have to pay back any credit you get after that with your taxes.',
  savingsBy: 'Before [day]: stop paying into a health savings account',
  savingsNow: 'Now: stop paying into a health savings account',
  savingsText: `With Medicare these payments aren’t allowed. If you sign up after you turn 65, stop ${medicare.monthsPartAReachesBack} months before you sign up, because Part A reaches back.`,
  plansUntil: 'By [day]: choose a plan for medicines',
  plansSoon: 'As soon as you can: choose a plan for medicines',
  plansText: `Or a Medicare Advantage plan that includes them. Later you may have to wait for the fall, and more than ${medicare.daysWithoutMedicines} days without coverage for medicines make it cost more for good.`,
  supplementUntil: 'By [day]: buy a supplement, if you want one',
  supplementSoon: `In the first ${medicare.monthsForSupplement} months of Part B: buy a supplement, if you want one`,
  supplementText: `It pays your share of the costs with Original Medicare. For ${medicare.monthsForSupplement} months from the start of Part B, nobody can refuse you. After that, insurers in most states can.`,

  advisorTitle: 'Talk it over with someone',
  advisorText:
    'Our advisors know the dates, the costs and the plans. It’s free, and you don’t have to buy anything.',
  agencyText: 'Your own agency helps you with Medicare.',
  agencyWithoutNumber:
    'Your own agency helps you with Medicare. You’ll find its number in the letters that it sent you.',
  advisorHours: `They answer ${phones.advisors.hours.en}`,
  tty: `Hearing or speech (TTY): ${phones.tty.number}`,
};
