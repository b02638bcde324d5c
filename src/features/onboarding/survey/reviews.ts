const RATING = 'ubyp_general_health_question_a1_opt_';

const REVIEWS: Readonly<Record<string, 'top' | 'bottom'>> = {
  excellent: 'top',
  verygood: 'top',
  good: 'top',
  fair: 'bottom',
  poor: 'bottom',
};

/** The response to a rating: either praise, or whom to call. Some members are always told whom to call. */
export function reviewOf(answerId: string, alwaysHasNurse: boolean) {
  if (alwaysHasNurse) return 'bottom';
  return answerId.startsWith(RATING) ? REVIEWS[answerId.slice(RATING.length)] : undefined;
}
