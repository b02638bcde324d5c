/** The pages of the set-up in their order, by the names that the plan has for them. */
export const PAGES = ['contact_information', 'enroll_in_paperless', 'communication_preferences'] as const;
export type SetUpPage = (typeof PAGES)[number];
export type SetUpStep = SetUpPage | 'completed';

/** Where a member goes on, by what the plan calls the last page that they have seen. */
const LAST_VISITED: Readonly<Record<string, SetUpStep>> = {
  contactinfo: 'contact_information',
  'enroll in paperless': 'enroll_in_paperless',
  'communication settings': 'communication_preferences',
  'verify your consent': 'communication_preferences',
  'phone consent': 'communication_preferences',
  'account setup completed': 'completed',
};

interface Rules {
  isShown: (page: string) => boolean;
  /** The letters of some members never come without paper. */
  isOnPaper?: boolean;
}

export const isAsked = (page: SetUpPage, { isShown, isOnPaper }: Rules) =>
  isShown(page) && !(isOnPaper && page === 'enroll_in_paperless');

/** Nothing where the plan wants none of the pages to be seen. */
export function firstStep(lastVisited = '', rules: Rules): SetUpStep | undefined {
  const last = LAST_VISITED[lastVisited.toLowerCase()];
  if (last === 'enroll_in_paperless' && rules.isOnPaper) return 'contact_information';
  return last ?? PAGES.find(page => isAsked(page, rules));
}

export const stepAfter = (step: SetUpPage, rules: Rules): SetUpStep =>
  PAGES.slice(PAGES.indexOf(step) + 1).find(page => isAsked(page, rules)) ?? 'completed';

/** Whoever skips a page is asked the next one in any case, also one that the plan would have left out. */
export const stepAfterSkipping = (step: SetUpPage, { isOnPaper }: Rules): SetUpStep =>
  isOnPaper ? 'completed' : (PAGES[PAGES.indexOf(step) + 1] ?? 'completed');
