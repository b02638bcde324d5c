import type { AgeInRule } from '@/services/member/ageIn';
import type { DocumentName, SectionKey, Topic } from '@/texts/ageInEducation';

const TOPICS: readonly Topic[] = [
  'understanding_coverage',
  'cost_and_cost_saver_programs',
  'eligibility_and_enrollment',
];
const TOOLS: readonly SectionKey[] = ['pdfs', 'videos', 'helpful_links'];

/** Groups of sections that share a page. */
export const GROUPS = {
  medicare_education: TOPICS,
  medicare_resources_and_tools: TOOLS,
} as const satisfies Partial<Record<SectionKey, readonly SectionKey[]>>;
export type SectionGroup = keyof typeof GROUPS;

/** The group that a section is in, or that it is itself. */
export const groupOf = (section: SectionKey) =>
  (Object.keys(GROUPS) as SectionGroup[]).find(
    group => group === section || (GROUPS[group] as readonly SectionKey[]).includes(section),
  );

const subsOf = <Key extends string>(rule: AgeInRule | undefined, known: readonly Key[]): Key[] =>
  (rule?.subModules ?? []).flatMap(({ key, visible }) => (visible ? known.filter(one => one === key) : []));

/** If two rules have the same key, the later one applies. */
const ruleOf = (rules: readonly AgeInRule[] | undefined, key: string) =>
  rules?.findLast(rule => rule.key === key);

const visibleIn = (rules: readonly AgeInRule[] | undefined, key: string) => {
  const rule = ruleOf(rules, key);
  return rule?.visible ? rule : undefined;
};

/**
 * The topics that the plan explains to this member, in the plan's order. They are available even if the plan hides
 * their common page.
 */
export const topicsIn = (rules: readonly AgeInRule[]) => subsOf(ruleOf(rules, 'medicare_education'), TOPICS);

/** Documents, videos and links. They are only available if the plan shows their common page. */
export const toolsIn = (rules: readonly AgeInRule[]) =>
  subsOf(visibleIn(rules, 'medicare_resources_and_tools'), TOOLS);

/** All sections that this member can open. */
export function sectionsIn(rules: readonly AgeInRule[]): SectionKey[] {
  const own = (key: SectionKey) => (ruleOf(rules, key)?.visible ? [key] : []);
  return [
    ...own('medicare_education'),
    ...topicsIn(rules),
    ...own('age_in_checklist'),
    ...own('medicare_products'),
    ...own('medicare_resources_and_tools'),
    ...toolsIn(rules),
  ];
}

const DOCUMENTS: Readonly<Record<Topic, { rule: string; names: readonly DocumentName[] }>> = {
  understanding_coverage: {
    rule: 'understanding_medical_coverage',
    names: ['coverage_pdf_1', 'coverage_pdf_3', 'coverage_pdf_4'],
  },
  cost_and_cost_saver_programs: {
    rule: 'costs_and_cost_saver_programs',
    names: ['cost_saver_pdf_1', 'cost_saver_pdf_3'],
  },
  eligibility_and_enrollment: {
    rule: 'pdf_eligibility_and_enrollment',
    names: ['enroll_pdf_1', 'enroll_pdf_2', 'enroll_pdf_4', 'enroll_pdf_3'],
  },
};

/** The items that the plan's rules allow in a section of documents, videos or links. */
export const allowedIn = (rules: readonly AgeInRule[], section: SectionKey) => {
  const tools = ruleOf(rules, 'medicare_resources_and_tools')?.subModules;
  const parts = tools?.find(({ key }) => key === section)?.subModules;
  return (key: string) => visibleIn(parts, key) !== undefined;
};

/** Documents by topic. */
export function documentsIn(rules: readonly AgeInRule[]) {
  const isAllowed = allowedIn(rules, 'pdfs');
  return topicsIn(rules).map(topic => {
    const { rule, names } = DOCUMENTS[topic];
    return { topic, names: isAllowed(rule) ? names : [] };
  });
}

const PROGRAMS = {
  heading: 'helpful_programs_subheader',
  of: 'helpful_programs',
  places: [1, 2, 3, 4],
} as const;
const GOVERNMENT = { heading: 'helpful_resouces_subheader', of: 'helpful_resouces', places: [1, 2] } as const;

/** Links to the plan's programs and to government pages. */
export function linksIn(rules: readonly AgeInRule[]) {
  const isAllowed = allowedIn(rules, 'helpful_links');
  return [
    ...(isAllowed('calvera_vaska_programs') ? [PROGRAMS] : []),
    ...(isAllowed('government_resources') ? [GOVERNMENT] : []),
  ];
}
