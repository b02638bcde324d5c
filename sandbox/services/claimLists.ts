/*
 * Filters, sorts, pages and exports lists of claims, appeals and authorizations. `matching`
 * narrows the records by the choices in a request, hands the rest to the text search, and sorts
 * what is left. Callers then cut one page from the result with `partOf` or turn it into a
 * spreadsheet with `csvOf`. `choicesIn` and `counted` instead read a whole list, to show which
 * filters it offers. Nothing here keeps state, and the lists passed in stay as they are.
 */
import type { Page, Range } from '../../src/services/member/page';
import type { Asking } from '../answering';
import { isoDay } from '../members/days';
import { languageOf } from '../members/openPlan';
import { texts } from '../texts/texts';
import { plain } from '../writing';

/** The fields by which claims, appeals and authorizations are filtered and sorted. */
interface Listed {
  id: string;
  service?: string;
  serviceDate?: string;
  /**
   * Takes precedence over the date of service on the card, in the date range and in the default
   * order. One record with it is enough to give the spreadsheet a column for it.
   */
  appealDate?: string;
  type?: string;
  facility?: string;
  status?: string;
  /** The result of a closed case. */
  serviceDecision?: string;
  memberFname?: string;
  memberLname?: string;
}

type Choice = readonly string[] | string | null;

export interface ListQuestion {
  planYear?: Choice;
  type?: Choice;
  providers?: Choice;
  status?: Choice;
  members?: Choice;
  /**
   * The first entry is the earliest day and the second the latest. A single string counts as the
   * earliest day only.
   */
  dateRange?: Choice;
  range?: Range;
  sortType?: string | null;
  sortOrder?: string | null;
  searchKeyword?: string | null;
}

/**
 * An empty `service` still wins over `serviceDate`, because only null and undefined fall through.
 * Without either, the date is empty.
 */
const dateOf = ({ service, serviceDate }: Listed) => service ?? serviceDate ?? '';
export const nameOf = ({ memberFname = '', memberLname = '' }: Listed) =>
  `${memberFname} ${memberLname}`.trim();

/** Without a choice, everything passes. */
const passes = (choice: Choice | undefined, ...values: readonly (string | undefined)[]) =>
  !choice?.length || values.some(value => choice.includes(value ?? ''));

/**
 * Both ends are included, and a missing end is open. The days are compared as text, which works
 * because ISO days sort by time. A record without a date fails any earliest day but passes a
 * latest one.
 */
function isWithin(date: string, [from, to]: readonly (string | undefined)[]) {
  return (!from || date >= isoDay(from)) && (!to || date <= isoDay(to));
}

/** The status that members see with a record and, for a closed one, its result. */
function statesOf({ status, serviceDecision }: Listed, asking: Asking) {
  const names: Readonly<Record<string, string>> = texts[languageOf(asking)].filter;
  // A result counts only while the status is exactly "Closed", so a decision on an open record is
  // neither shown nor searched.
  const ended = status === 'Closed' ? serviceDecision : undefined;
  // The names are looked up in lower case, and a state without a translation appears as it is.
  // Empty states are dropped.
  return [status, ended].flatMap(state => (state ? (names[state.toLowerCase()] ?? state) : []));
}

/** Finds records by status, if the search is exactly one: "in process", but not "in" or "process". */
function searched<Record extends Listed>(
  records: readonly Record[],
  search: string,
  wordsOf: (record: Record) => readonly (string | undefined)[],
  asking: Asking,
) {
  const wanted = plain(search).trim();
  const inState = records.filter(record => statesOf(record, asking).some(state => plain(state) === wanted));
  // One record in exactly this state is enough to skip the search by words, so records that merely
  // mention the state elsewhere are left out.
  if (inState.length) return inState;
  return records.filter(record => {
    const text = plain([...wordsOf(record), ...statesOf(record, asking)].join(' '));
    // The words may stand in any order and may be parts of longer ones. An empty search splits
    // into one empty word, which every text includes, so all records stay.
    return wanted.split(/\s+/).every(word => text.includes(word));
  });
}

/** The date on the record's card. */
const shownDateOf = (record: Listed) => record.appealDate ?? dateOf(record);

const SORTED_BY: Readonly<Record<string, (record: Listed) => string>> = {
  service: dateOf,
  serviceDate: dateOf,
  type: ({ type = '' }) => type,
  facility: ({ facility = '' }) => facility,
  status: ({ status = '' }) => status,
  member: nameOf,
};

/**
 * The records that a request asks for, in its order or, by default, newest first. Searches also find them by their
 * services.
 */
export function matching<Record extends Listed>(
  records: readonly Record[],
  asking: Asking & { request: ListQuestion },
  servicesOf: (record: Record) => string = () => '',
) {
  const question = asking.request;
  const { planYear, type, providers, status, members, dateRange, searchKeyword } = question;
  // An unknown or missing sort type falls back to the date on the card.
  const keyOf = SORTED_BY[question.sortType ?? ''] ?? shownDateOf;
  // Ascending needs both a sort type and "asc". With a sort type alone, names run from Z to A;
  // without one, "asc" is ignored and the newest come first.
  const direction = question.sortType && question.sortOrder === 'asc' ? 1 : -1;
  const wordsOf = (record: Record) => [
    record.id,
    record.facility,
    record.type,
    record.status,
    nameOf(record),
    servicesOf(record),
  ];
  // Sorting happens in place, but on the new array that the filters made, so the order of the
  // caller's records doesn't change.
  return searched(
    records.filter(
      record =>
        passes(planYear, dateOf(record).slice(0, 4)) &&
        passes(type, record.type) &&
        passes(providers, record.facility) &&
        passes(status, record.status, record.serviceDecision) &&
        passes(members, nameOf(record)) &&
        isWithin(shownDateOf(record), [dateRange ?? []].flat()),
    ),
    searchKeyword ?? '',
    wordsOf,
    asking,
  ).sort((one, other) => direction * keyOf(one).localeCompare(keyOf(other)));
}

/** Finds the services of a record, for `matching`. */
export function servicesIn(
  found: readonly {
    record: Listed;
    details: { services?: readonly { procedureCdDesc?: string }[] };
  }[],
) {
  // Keyed by ID so that a search doesn't go through all details again for each record. If an ID
  // occurs twice, the later entry wins.
  const names = new Map(
    found.map(({ record, details }) => [
      record.id,
      (details.services ?? []).map(({ procedureCdDesc }) => procedureCdDesc).join(' '),
    ]),
  );
  return ({ id }: Listed) => names.get(id) ?? '';
}

/**
 * The last position is included: the default [0, 19] gives 20 records. The total counts the whole
 * list, not the page.
 */
export const partOf = <Record>(records: readonly Record[], [first, last]: Range = [0, 19]): Page<Record> => ({
  data: records.slice(first, last + 1),
  totalNoOfRecords: records.length,
});

/** Each different value, and how often it occurs. */
export function counted(values: readonly (string | undefined)[]) {
  // A Map keeps the order of first occurrence: A, B, A gives A with 2, then B with 1. Empty and
  // missing values aren't counted.
  const counts = new Map<string, number>();
  for (const value of values) if (value) counts.set(value, (counts.get(value) ?? 0) + 1);
  return [...counts].map(([name, count]) => ({ name, count }));
}

const distinct = (values: readonly (string | undefined)[]) => counted(values).map(({ name }) => name);

export const choicesIn = (records: readonly Listed[]) => ({
  planYear: distinct(records.map(record => dateOf(record).slice(0, 4))),
  type: distinct(records.map(({ type }) => type)),
  providers: distinct(records.map(({ facility }) => facility)),
  status: distinct(records.flatMap(({ status, serviceDecision }) => [status, serviceDecision])),
  members: distinct(records.map(nameOf)),
});

const HEADS = {
  en: {
    appealDate: 'Date of the appeal',
    all: ['Number', 'Date of service', 'Type', 'Provider', 'Member', 'Status'],
    owed: 'You may owe',
  },
  es: {
    appealDate: 'Fecha de la apelación',
    all: ['Número', 'Fecha del servicio', 'Tipo', 'Proveedor', 'Miembro', 'Estado'],
    owed: 'Podría deber',
  },
};

/**
 * Quotes inside a value are doubled, as CSV requires: 5" tube becomes "5"" tube". Null and
 * undefined become an empty pair of quotes.
 */
const quoted = (value: unknown) => `"${String(value ?? '').replaceAll('"', '""')}"`;

/** The records as a spreadsheet, in Base64. Only claims have amounts, and only appeals have another date. */
export function csvOf(
  records: readonly (Listed & { totalMemberResponsibility?: unknown })[],
  asking: Asking,
) {
  const heads = HEADS[languageOf(asking)];
  const areAppeals = records.some(({ appealDate }) => appealDate);
  // Looks for the field, not its value, so a claim with an undefined amount still gets the column,
  // with an empty cell.
  const areClaims = records.some(record => 'totalMemberResponsibility' in record);
  const rows = records.map(record => [
    record.id,
    dateOf(record),
    record.type,
    record.facility,
    nameOf(record),
    statesOf(record, asking).join(' · '),
    ...(areAppeals ? [record.appealDate] : []),
    ...(areClaims ? [record.totalMemberResponsibility] : []),
  ]);
  // The optional headings must follow the same order and conditions as the cells above, or the
  // columns shift. An empty list gives just the six common headings.
  const head = [...heads.all, ...(areAppeals ? [heads.appealDate] : []), ...(areClaims ? [heads.owed] : [])];
  const lines = [head, ...rows].map(row => row.map(quoted).join(','));
  return { data: Buffer.from(`${lines.join('\r\n')}\r\n`).toString('base64') };
}
