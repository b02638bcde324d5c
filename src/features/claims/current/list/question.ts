import type { FilterChoices } from '@/components/lists/filter/choices';
import { formatDate } from '@/format/formatDate';
import type { Range } from '@/services/member/page';
import { fieldsOf, type SectionName } from '../../list/sections';

const PAGE_SIZE = 10;

/** The part of a list that the member wants to see. */
export interface ListQuestion {
  range: Range;
  sortType?: string;
  sortOrder?: 'asc' | 'desc';
  dateRange?: [from: string, to: string];
  type?: string[];
  providers?: string[];
  members?: string[];
  status?: string[];
  claimAppealed?: string[];
  search?: string;
  searchKeyword?: string;
}

export type Sort = Pick<ListQuestion, 'sortType' | 'sortOrder'>;

const rangeOf = (page: number): Range => [(page - 1) * PAGE_SIZE, page * PAGE_SIZE - 1];

export const pageOf = ({ range }: ListQuestion) => range[0] / PAGE_SIZE + 1;
export const pageCountOf = (total: number) => Math.ceil(total / PAGE_SIZE);

export const everything = (sort?: Sort): ListQuestion => ({ range: rangeOf(1), ...sort });

const written = (day: string) => formatDate(day, 'MM/dd/yyyy') ?? '';

export const filtered = (
  { chosen, sort, dates }: FilterChoices,
  sections: readonly SectionName[],
): ListQuestion => ({
  range: rangeOf(1),
  // Sorted by date, a list starts with the newest.
  sortOrder: sort === 'type' ? 'asc' : 'desc',
  sortType: sort,
  dateRange: [written(dates.from), written(dates.to)],
  ...fieldsOf(chosen, sections),
});

/** The request for another page. If the member hasn't sorted the list, it uses the list's usual order. */
export const atPage = (question: ListQuestion, page: number, usual?: Sort): ListQuestion => ({
  ...(question.sortType ? question : { ...question, ...usual }),
  range: rangeOf(page),
});
