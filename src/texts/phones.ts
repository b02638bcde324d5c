const dayAndNight = { en: 'day and night', es: 'de día y de noche' };
const eightToEight = { en: 'every day from 8 a.m. to 8 p.m.', es: 'todos los días de 8 a. m. a 8 p. m.' };

/** Whom members can call, and when: every page, the ID card and the assistant take it from here. */
export const phones = {
  memberServices: { number: '1-800-555-0100', hours: eightToEight },
  /** The same for members of Medicare plans. */
  medicare: { number: '1-800-555-0130', hours: eightToEight },
  nurseLine: { number: '1-800-555-0140', hours: dayAndNight },
  counselors: { number: '1-800-555-0141', hours: dayAndNight },
  addictionHelp: { number: '1-800-555-0143', hours: dayAndNight },
  /** For doctors and hospitals with questions about a member. */
  providers: { number: '1-800-555-0110', hours: eightToEight },
  pharmacy: { number: '1-800-555-0120', hours: dayAndNight },
  crisis: { number: '988', hours: dayAndNight },
  emergency: { number: '911', hours: dayAndNight },
  /** For people who don't hear or speak well: it connects them with any of the others. */
  tty: { number: '711', hours: dayAndNight },
};
