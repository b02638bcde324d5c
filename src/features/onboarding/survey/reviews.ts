const RATING = 'ubyp_general_health_question_a1_opt_';

const REVIEWS: Readonly<Record<string, 'top' | 'bottom'>> = {
  excellent: 'top',
  verygood: 'top',
  good: 'top',
  fair: 'bottom',
  poor: 'bottom',
};

/** What to say to a rating: well done, or whom to call. Who renews a plan with nurses of its own always hears of them. */
export const reviewOf = (answerId: string, hasNurseAndRenews = false) =>
  hasNurseAndRenews
    ? 'bottom'
    : answerId.startsWith(RATING)
      ? REVIEWS[answerId.slice(RATING.length)]
      : undefined;
