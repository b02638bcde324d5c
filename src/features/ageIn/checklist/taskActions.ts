/*
 * Says what the action of each task on the checklist does. A task opens a web page, opens a
 * section or calls somebody, and `TaskRow` tells these apart by which key is present. Tasks that
 * share an action share one constant, so a change to a constant reaches them all.
 */
import type { AgeInTexts } from '@/texts/ageIn';
import type { TaskKey } from '@/texts/ageInChecklist';
import type { SectionKey } from '@/texts/ageInEducation';

type Does =
  | { page: 'DownloadtheGuideLink' | 'shopPlansLink' }
  | { section: SectionKey }
  | { calls: 'advisor' | 'agency' };

/**
 * `label` is the key of a text, not the text itself, so the wording follows the member's texts.
 * The same holds for `page`.
 */
export type TaskAction = {
  label: keyof AgeInTexts;
  /** Shows a note to members who also have Medicaid. */
  minds?: 'medicaid';
} & Does;

const guide: TaskAction = { label: 'DownloadtheGuide', page: 'DownloadtheGuideLink' };
const coverage: TaskAction = { label: 'LearnMore', section: 'understanding_coverage' };
const enrollment: TaskAction = { label: 'SeeDetails', section: 'eligibility_and_enrollment' };
const resources: TaskAction = { label: 'GetStarted', section: 'medicare_resources_and_tools' };
const films: TaskAction = { label: 'GotoVideos', section: 'videos' };
const links: TaskAction = { label: 'SeeDetails', section: 'helpful_links' };
/**
 * An advisor is reached by the number in the texts, an agency by the number that the row is given
 * for this member.
 */
const advisor: TaskAction = { label: 'Call', calls: 'advisor' };
const agency: TaskAction = { label: 'Call', calls: 'agency' };
const shop: TaskAction = { label: 'HelpmeShopPlans', page: 'shopPlansLink' };

/**
 * The type asks for an entry for each `TaskKey`, so a new key without an action doesn't compile.
 */
const ACTIONS: Readonly<Record<TaskKey, TaskAction>> = {
  q1A6task1: guide,
  q1A6task2: coverage,
  q1A6task3: enrollment,
  q1A6task4: resources,
  q1A6task5: films,
  q1A6task6: links,
  q1C6task1: guide,
  q1C6task2: coverage,
  q1C6task3: enrollment,
  q1C6task4: resources,
  q1C6task5: films,
  q1C6task6: links,
  q1C6task7_mpa: { ...advisor, minds: 'medicaid' },
  q1C6task7_agent: { ...agency, minds: 'medicaid' },
  q1A3task1: { label: 'ExplorePlans', section: 'medicare_products' },
  q1A3task2_mpa: advisor,
  q1A3task2_agent: agency,
  q1A3task3: shop,
  q1D3task1: shop,
  q1D3task2_mpa: advisor,
  q1D3task2_agent: agency,
  q1D3task3: shop,
};

/** The action of a task's button. The texts map the plan's ids to the tasks. */
export function taskAction(texts: AgeInTexts, id: string): TaskAction | undefined {
  // Searches by value: if `texts.q1A6task5` equals the id, the result is the action for films.
  // Should two keys have the same text, the one listed first wins.
  const key = (Object.keys(ACTIONS) as TaskKey[]).find(name => texts[name] === id);
  return key && ACTIONS[key];
}
