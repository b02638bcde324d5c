/*
 * Chooses the texts for the deadline band, and QuizEntry reads isOpen from here to decide which
 * button is the main one. The early returns go by priority: existing Medicare, then a finished
 * sign-up, then an unknown birthday. Only after them are the dates known to exist, so their order
 * matters.
 */
import { useSelector } from 'react-redux';
import { getHelpedName } from '@/member/plan/contracts';
import { getMedicareStatus, getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { useMedicareWindow } from '../useMedicareWindow';
import { useQuiz } from '../useQuiz';

interface DeadlineWords {
  title: string;
  whose?: string;
  text: string;
  note?: string;
  /** Sign-up is open today. */
  isOpen?: boolean;
}

/** Texts for the next important date: whom it's for, what it means, and what waiting costs. */
export function useDeadlineWords(): DeadlineWords {
  const texts = useTexts('ageInData');
  const name = useSelector(getHelpedName);
  const hasMedicare = useSelector(getMedicareStatus);
  const isAtWork = useSelector(getPlanKind) === 'employer';
  const { hasSignedUp } = useQuiz();
  const { today, dates, say } = useMedicareWindow();
  if (hasMedicare) return { title: texts.coveredTitle, text: texts.coveredText };
  if (hasSignedUp) return { title: texts.signedUpTitle, text: texts.signedUpText };
  if (!dates) return { title: texts.noBirthdayTitle, text: texts.noBirthdayText, note: texts.noBirthdayNote };

  // On the birthday itself this is false, so the text still says "turns 65".
  const isPast = dates.birthday < today;
  const birthday = { day: say(dates.birthday) };
  const days = {
    opens: say(dates.opens),
    closes: say(dates.closes),
    deadline: say(dates.deadline),
    cover: say(dates.cover),
    partA: say(dates.partA),
  };
  // 'again' shares the text of 'late' but has its own note.
  const words = {
    ahead: { text: texts.aheadText, note: texts.inTimeNote },
    open: { text: texts.openText, note: texts.inTimeNote },
    late: { text: texts.lateText, note: texts.lateNote },
    missed: { text: texts.missedText, note: texts.missedNote },
    again: { text: texts.lateText, note: texts.againNote },
  }[dates.state];
  // A helped person is named; without a name the member is addressed directly.
  const whose = name
    ? fill(isPast ? texts.helpedWas65 : texts.helpedTurns65, { ...birthday, name })
    : fill(isPast ? texts.youWere65 : texts.youTurn65, birthday);
  const isMissed = dates.state === 'missed';
  // Members with a plan from a job get no isOpen in either case, so the band has no sign-up button
  // for them.
  if (isAtWork && (isMissed || dates.state === 'again'))
    return { title: texts.anyDayTitle, whose, text: texts.anyDayText };
  if (isAtWork) return { title: fill(texts.askBy, days), whose, text: fill(texts.askText, days) };
  // A missed window names the day from which sign-up is possible, any other state the day by which
  // it's due. Every state except 'ahead' counts as open, 'missed' included.
  return {
    title: fill(isMissed ? texts.signUpFrom : texts.signUpBy, days),
    whose,
    text: fill(words.text, days),
    note: fill(words.note, days),
    isOpen: dates.state !== 'ahead',
  };
}
