import type { Load } from '@/native/page/useCode';

const marked = new WeakSet<Load>();

/**
 * Marks pages with something that the plan pays for, such as a nurse's call or a price. Once the plan has
 * ended, they say so instead, and lead to another one.
 */
export function needsCover<Table extends Readonly<Record<string, Load>>>(pages: Table): Table {
  for (const load of Object.values(pages)) marked.add(load);
  return pages;
}

export const isOfferOfPlan = (load: Load) => marked.has(load);
