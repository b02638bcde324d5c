import type { AgeInChecklistTexts } from './ageInChecklist';
import type { AgeInEducationTexts } from './ageInEducation';
import type { AgeInQuizTexts } from './ageInQuiz';
import type { With } from './fill';

/** The planning center's first page. */
interface AgeInStartTexts {
  /** The band: the day that counts is its title. */
  signUpBy: With<'deadline'>;
  signUpFrom: With<'opens'>;
  youTurn65: With<'day'>;
  youWere65: With<'day'>;
  helpedTurns65: With<'name' | 'day'>;
  helpedWas65: With<'name' | 'day'>;
  aheadText: With<'opens' | 'deadline' | 'cover'>;
  openText: With<'cover'>;
  inTimeNote: With<'closes'>;
  lateText: With<'cover'>;
  lateNote: With<'closes'>;
  missedText: With<'opens' | 'closes'>;
  missedNote: string;
  againNote: With<'closes'>;
  noBirthdayTitle: string;
  noBirthdayText: string;
  noBirthdayNote: string;
  coveredTitle: string;
  coveredText: string;
  medicareMadeEasierTitle: string;
  medicareMadeEasierSubText: string;
  /** "By May 31: Sign up". */
  stepWithTime: With<'when' | 'step'>;
  now: string;
  next: string;
  last: string;
  from: With<'day'>;
  by: With<'day'>;
  shopPlansLink: string;
  workTitle: string;
  workText: string;
  /** Who helps. */
  advisorTitle: string;
  advisorText: string;
  agencyText: string;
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
