/** Kinds of plans, as the law tells them apart. "individual": bought from the plan itself, without a marketplace. */
export type PlanKind = 'advantage' | 'supplement' | 'employer' | 'marketplace' | 'individual' | 'dental';

export type ByKind<Value = string> = Readonly<Record<PlanKind, Value>>;

/** One text for most kinds of plans, and others where the law differs. */
export const byKind = <Value>(usual: Value, others: Partial<ByKind<Value>> = {}): ByKind<Value> => ({
  advantage: usual,
  supplement: usual,
  employer: usual,
  marketplace: usual,
  individual: usual,
  dental: usual,
  ...others,
});

/** What holds from each of these years until the next one. */
type Since<Value> = Readonly<Record<number, Value>>;

export const holdsIn = <Value>(rule: Since<Value>, year = new Date().getFullYear()): Value => {
  const [first, ...later] = Object.entries(rule);
  return (later.findLast(([since]) => Number(since) <= year) ?? first)?.[1] as Value;
};

/**
 * What the law sets: every text, date and figure that tells of it is made from here. Each fall brings new rules. They
 * join their row with the year from which they hold; a row without years hasn't changed since 2020 or longer.
 */
export const law = {
  /** A refusal can be appealed for so many days from the decision. Its notice may come later, never sooner. */
  daysToAppeal: byKind<Since<number>>(
    { 2011: 180 },
    {
      // 60, and 5 for the mail.
      advantage: { 2019: 60, 2025: 65 },
      // What Medicare refuses is appealed to Medicare.
      supplement: { 2005: 120 },
    },
  ),
  /** The plan promises no longer for any appeal than the law allows for care that is still to come. */
  daysToAnswer: 30,
  /** Where waiting could harm somebody's health. */
  hoursToAnswerUrgently: 72,
  /**
   * So long after a refused appeal members can ask somebody outside the plan to decide. Medicare Advantage plans pass
   * the appeal on by themselves.
   */
  monthsToReview: byKind<number | undefined>(4, {
    advantage: undefined,
    supplement: undefined,
    dental: undefined,
  }),

  /** So long a plan goes on while a premium is unpaid. For most, states set the days; these are the fewest. */
  timeToPay: { days: 30, months: { advantage: 2, withTaxCredit: 3 } },

  /** Plans ask for no more in a year, for care in their network. */
  mostOutOfPocket: byKind<Since<number>>(
    { 2025: 9200, 2026: 10_600 },
    { advantage: { 2025: 9350, 2026: 9250 } },
  ),
  /** What Medicare Advantage asks at most of the price of a medicine that a doctor gives. */
  mostPercentOfInjections: { 2023: 20 } as Since<number>,

  medicare: {
    /** People sign up in the month of their 65th birthday, and in so many before and after it. */
    monthsAround65: 3,
    /** All who have missed that sign up in this time of the year. */
    laterSignUp: { from: '01-01', to: '03-31' },
    /** A Part A without a premium can be had on any day. It reaches back so far, but never to before the age of 65. */
    monthsPartAReachesBack: 6,
    /** From the end of the job or of its coverage, whichever comes first, for Part B. */
    monthsAfterWork: 8,
    /** From there, or from a later start of Part B, for a medicine plan or Medicare Advantage. */
    monthsForPlans: 2,
    /** In smaller companies Medicare pays first, and nobody can wait. */
    peopleInCompany: 20,
    /** Whoever goes longer without coverage for medicines pays more for Part D, for good. */
    daysWithoutMedicines: 63,
    /** From the start of Part B no insurer can refuse to sell a supplement. */
    monthsForSupplement: 6,
    /** Everybody with Medicare can choose a plan in this time of the year, for the next one. */
    season: { from: '10-15', to: '12-07' },
  },
};
