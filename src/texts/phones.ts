/** Worded for the middle of a sentence: "Call us every day from 8 a.m. to 8 p.m." */
interface Hours {
  en: string;
  es: string;
}

interface Line {
  number: string;
  hours: Hours;
}

const dayAndNight: Hours = { en: 'day and night', es: 'de día y de noche' };

/** For all questions about the plan, its bills and its documents. */
const memberServices: Line = {
  number: '1-800-555-0100',
  hours: {
    en: 'every day from 8\u00a0a.m. to 8\u00a0p.m.',
    es: 'todos los días, de 8\u00a0a.\u00a0m. a 8\u00a0p.\u00a0m.',
  },
};

/** Who people can call, and when. All pages, the ID card and the assistant take the numbers from here. */
export const phones = {
  memberServices,
  /** The same number also serves members of Medicare plans. */
  medicare: memberServices,
  /** For people who are looking for a plan, or for a different one. */
  advisors: { number: '1-800-555-0130', hours: memberServices.hours },
  nurseLine: { number: '1-800-555-0140', hours: dayAndNight },
  counselors: { number: '1-800-555-0141', hours: dayAndNight },
  addictionHelp: { number: '1-800-555-0143', hours: dayAndNight },
  /** For doctors and hospitals with a question about a member. */
  providers: { number: '1-800-555-0110', hours: memberServices.hours },
  /** For pharmacists and their customers. */
  pharmacy: { number: '1-800-555-0120', hours: dayAndNight },
  /** For people who are thinking of harming themselves. */
  crisis: { number: '988', hours: dayAndNight },
  emergency: { number: '911', hours: dayAndNight },
  /** Connects people who have difficulty hearing or speaking with any of the other numbers. */
  tty: { number: '711', hours: dayAndNight },
} satisfies Record<string, Line>;
