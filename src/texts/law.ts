/** The types of plan that the law distinguishes. "individual": bought directly from the plan, without a marketplace. */
export type PlanKind = 'advantage' | 'supplement' | 'employer' | 'marketplace' | 'individual' | 'dental';

export type ByKind<Value = string> = Readonly<Record<PlanKind, Value>>;

/** One value for most types of plan, and others where the law differs. */
export const byKind = <Value>(usual: Value, others: Partial<ByKind<Value>> = {}): ByKind<Value> => ({
  advantage: usual,
  supplement: usual,
  employer: usual,
  marketplace: usual,
  individual: usual,
  dental: usual,
  ...others,
});

/** The value that applies from each of these years until the next one. */
type Since<Value> = Readonly<Record<number, Value>>;

export const holdsIn = <Value>(rule: Since<Value>, year = new Date().getFullYear()): Value => {
  const [first, ...later] = Object.entries(rule);
  return (later.findLast(([since]) => Number(since) <= year) ?? first)?.[1] as Value;
};

/**
 * What the law sets. All texts, dates and figures about it are derived from here. New rules come every autumn: add them
 * to their row under the year from which they apply. A row without years hasn't changed since 2020 or earlier.
 */
export const law = {
  /**
   * How many days members have to appeal a refusal, counted from the decision. The notice may come later but never
   * earlier, so this never allows too much time.
   */
  daysToAppeal: byKind<Since<number>>(
    { 2011: 180 },
    {
      // 60 days, and 5 for the mail.
      advantage: { 2019: 60, 2025: 65 },
      // Refusals by Medicare itself are appealed to Medicare.
      supplement: { 2005: 120 },
    },
  ),
  /** The legal limit for appeals about care that hasn't been given yet. The plan promises the same for all appeals. */
  daysToAnswer: 30,
  /** If waiting could harm somebody's health. */
  hoursToAnswerUrgently: 72,
  /**
   * How many months members have after a refused appeal to ask for a decision by somebody outside the plan. Medicare
   * Advantage plans pass the appeal on by themselves.
   */
  monthsToReview: byKind<number | undefined>(4, {
    advantage: undefined,
    supplement: undefined,
    dental: undefined,
  }),

  /**
   * How long a plan continues while a premium is unpaid. For most plans, states set the number of days; this is the
   * minimum.
   */
  timeToPay: { days: 30, months: { advantage: 2, withTaxCredit: 3 } },

  /** The most that members can be charged in a year for care in their network. */
  mostOutOfPocket: byKind<Since<number>>(
    { 2025: 9200, 2026: 10_600 },
    { advantage: { 2025: 9350, 2026: 9250 } },
  ),
  /** The highest percentage of the price that Medicare Advantage may charge for a medicine given by a doctor. */
  mostPercentOfInjections: { 2023: 20 } as Since<number>,

  medicare: {
    /** People can sign up in the month of their 65th birthday, and this many months before and after it. */
    monthsAround65: 3,
    /** When everybody who missed that can sign up. */
    laterSignUp: { from: '01-01', to: '03-31' },
    /**
     * Part A without a premium can start at any time. It reaches back this many months, but never to before the age of
     * 65.
     */
    monthsPartAReachesBack: 6,
    /** Time to sign up for Part B after the job or its coverage ends, whichever comes first. */
    monthsAfterWork: 8,
    /** Time to choose a medicine plan or Medicare Advantage, from the same day or from a later start of Part B. */
    monthsForPlans: 2,
    /** In companies with fewer people, Medicare pays first, so nobody there can wait. */
    peopleInCompany: 20,
    /** A longer time without coverage for medicines raises the price of Part D permanently. */
    daysWithoutMedicines: 63,
    /** For this many months after Part B starts, no insurer can refuse to sell a supplement. */
    monthsForSupplement: 6,
    /** When everybody with Medicare can choose a plan for the next year. */
    season: { from: '10-15', to: '12-07' },
  },
};
