import type { AgeInChecklistTexts } from './ageInChecklist';
import type { AgeInEducationTexts } from './ageInEducation';
import type { AgeInQuizTexts } from './ageInQuiz';
import type { With } from './fill';

/** The planning center's first page. */
interface AgeInStartTexts {
  /** The highlighted box. Its title contains the relevant date. */
  signUpBy: With<'deadline'>;
  signUpFrom: With<'opens'>;
  /** The box's button, shown while there is something to sign up for. */
  signUpButton: string;
  signUpLink: string;
  youTurn65: With<'day'>;
  youWere65: With<'day'>;
  helpedTurns65: With<'name' | 'day'>;
  helpedWas65: With<'name' | 'day'>;
  aheadText: With<'opens' | 'deadline' | 'cover'>;
  openText: With<'cover'>;
  inTimeNote: With<'closes'>;
  lateText: With<'cover'>;
  lateNote: With<'closes'>;
  missedText: With<'partA' | 'opens' | 'closes'>;
  missedNote: string;
  againNote: With<'closes'>;
  noBirthdayTitle: string;
  noBirthdayText: string;
  noBirthdayNote: string;
  /** For members with a plan from a job, before the deadline and after it. */
  askBy: With<'deadline'>;
  askText: With<'cover'>;
  anyDayTitle: string;
  anyDayText: string;
  /** For members who have told us that they signed up. */
  signedUpTitle: string;
  signedUpText: string;
  coveredTitle: string;
  coveredText: string;
  medicareMadeEasierTitle: string;
  medicareMadeEasierSubText: string;
  /** "By May 31: Sign up". */
  stepWithTime: With<'when' | 'step'>;
  now: string;
  next: string;
  last: string;
  by: With<'day'>;
  shopPlansLink: string;
  workTitle: string;
  workText: string;
  /** Other dates that depend on the birthday. Each has a text. */
  datesTitle: string;
  datesText: With<'deadline'>;
  creditBy: With<'day'>;
  creditNow: string;
  creditText: string;
  savingsBy: With<'day'>;
  savingsNow: string;
  savingsText: string;
  plansUntil: With<'day'>;
  plansSoon: string;
  plansText: string;
  supplementUntil: With<'day'>;
  supplementSoon: string;
  supplementText: string;
  /** The people who can help. */
  advisorTitle: string;
  advisorText: string;
  agencyText: string;
  agencyWithoutNumber: string;
  CallNumber: string;
  advisorHours: string;
  tty: string;
  ttyNumber: string;
}

export interface AgeInTexts
  extends AgeInStartTexts,
    AgeInChecklistTexts,
    AgeInEducationTexts,
    AgeInQuizTexts {}
