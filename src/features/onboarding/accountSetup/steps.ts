/** The pages of the set-up in order, with the plan's names for them. */
export const PAGES = ['contact_information', 'enroll_in_paperless', 'communication_preferences'] as const;
export type SetUpPage = (typeof PAGES)[number];
export type SetUpStep = SetUpPage | 'completed';

/** Where a member continues, by the plan's name for the last page that they visited. */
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
  /** Some members always get their letters on paper. */
  isOnPaper?: boolean;
}

export const isAsked = (page: SetUpPage, { isShown, isOnPaper }: Rules) =>
  isShown(page) && !(isOnPaper && page === 'enroll_in_paperless');

/** Undefined if the plan doesn't want any of the pages to be shown. */
export function firstStep(lastVisited = '', rules: Rules): SetUpStep | undefined {
  const last = LAST_VISITED[lastVisited.toLowerCase()];
  if (last === 'enroll_in_paperless' && rules.isOnPaper) return 'contact_information';
  return last ?? PAGES.find(page => isAsked(page, rules));
}

export const stepAfter = (step: SetUpPage, rules: Rules): SetUpStep =>
  PAGES.slice(PAGES.indexOf(step) + 1).find(page => isAsked(page, rules)) ?? 'completed';

/** After skipping a page, the next one is always shown, even if the plan would have left it out. */
export const stepAfterSkipping = (step: SetUpPage, { isOnPaper }: Rules): SetUpStep =>
  isOnPaper ? 'completed' : (PAGES[PAGES.indexOf(step) + 1] ?? 'completed');
