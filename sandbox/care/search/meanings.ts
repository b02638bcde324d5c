import { type KindName, kindNames, kindOfCare } from '../../members/kindsOfCare';
import { type Condition, conditions } from '../conditions';
import { dangerIn } from '../danger/dangerIn';
import { type Procedure, procedures } from '../procedures';
import { providers } from '../providers';
import { categories, type Specialty, specialties } from '../specialties';
import { readingsOf, withoutAsides } from './spelling';
import { type Clue, wordIndex } from './wordIndex';

const inBothLanguages = (names: { en: string; es: string }, weight: number): Clue[] => [
  [names.en, weight],
  [names.es, weight],
];

const asCalled = (calls: readonly string[], weight: number) => calls.map((call): Clue => [call, weight]);

/** Delicate conditions are only found by their whole name, because a wrong guess would hurt. */
const conditionClues = ({ name, calls, isDelicate }: Condition, weight = 1) =>
  [...inBothLanguages(name, weight), ...asCalled(calls, 0.9 * weight)].map(
    ([text, tells]): Clue => (isDelicate ? [text, tells, 'as a whole'] : [text, tells]),
  );

const procedureClues = ({ name, category, subCategory, calls }: Procedure) => [
  ...inBothLanguages(name, 1),
  ...asCalled(calls, 0.9),
  ...inBothLanguages(subCategory, 0.7),
  ...inBothLanguages(category, 0.5),
];

/**
 * A condition finds the specialty that it lists first before the others. In an emergency, this counts nearly as much as
 * a specialty's own name.
 */
const weightOf = ({ danger }: Condition, place: number) =>
  danger && place === 0 ? 0.95 : 0.8 - 0.06 * place;

/** If only one specialty provides a kind of care, all names of that care find it. */
function careClues({ care }: Specialty) {
  const { name, calls } = kindOfCare(care);
  const isAlone = specialties.filter(other => other.care === care).length === 1;
  return isAlone ? [name.en, name.es, ...calls].map((call): Clue => [call, 0.7, 'as a whole']) : [];
}

const cluesOf = (specialty: Specialty, treated: readonly Condition[]) => [
  ...careClues(specialty),
  ...inBothLanguages(specialty.name, 1),
  ...asCalled(specialty.calls, 1),
  ...treated.flatMap(condition => {
    const place = condition.treatedBy.indexOf(specialty);
    return place < 0 ? [] : conditionClues(condition, weightOf(condition, place));
  }),
];

const illnesses = conditions.filter(({ isCare }) => !isCare);

/** Finds specialties by their names and the illnesses that they treat, for somebody who wants to visit one. */
export const specialtiesToVisit = wordIndex(specialties, specialty => cluesOf(specialty, illnesses));

/** Finds specialties by their names, by what they treat and by what they do. */
export const specialtiesFor = wordIndex(specialties, specialty => [
  ...cluesOf(specialty, conditions),
  ...procedures.flatMap(({ name, calls, doneBy }) => {
    const place = doneBy.indexOf(specialty);
    return place < 0
      ? []
      : [...inBothLanguages(name, 0.6 - 0.05 * place), ...asCalled(calls, 0.5 - 0.05 * place)].map(
          // Shots for a baby don't make somebody a doctor for babies.
          ([text, weight]): Clue => [withoutAsides(text), weight],
        );
  }),
]);

interface Named {
  name: { en: string; es: string };
  calls: readonly string[];
}

/** The words that matter, in the same order. */
const readAs = (text: string) => readingsOf(text)[0] ?? [];

/** How many of the typed words are this name. A single word among others could mean anything. */
function partOf(typed: readonly string[], name: readonly string[]) {
  if (name.join(' ') === typed.join(' ')) return typed.length + 1;
  return name.length > 1 && name.every(word => typed.includes(word)) ? name.length : 0;
}

/** Finds entries with exactly this name, or else with a name inside the text: "a hearing test for my dad". */
function calledSo<Entry extends Named>(entries: readonly Entry[]) {
  const known = entries.map(entry => ({
    entry,
    names: [entry.name.en, entry.name.es, ...entry.calls].map(readAs),
  }));
  return (text: string) => {
    const typed = readAs(text);
    const found = known.map(({ entry, names }) => ({
      entry,
      part: Math.max(...names.map(name => partOf(typed, name))),
    }));
    const most = Math.max(1, ...found.map(({ part }) => part));
    return found.flatMap(({ entry, part }) => (part === most ? [entry] : []));
  };
}

const kindsCalled = calledSo(kindNames.map(care => ({ care, ...kindOfCare(care) })));

/** If only one entry provides a kind of care, the names of that care find it: "booster" finds the flu shot. */
function calledOrOnlyOne<Entry extends Named & { care: KindName }>(entries: readonly Entry[]) {
  const called = calledSo(entries);
  return (text: string) => {
    const found = called(text);
    const [kind] = found.length ? [] : kindsCalled(text);
    const givers = kind ? entries.filter(({ care }) => care === kind.care) : [];
    return givers.length === 1 ? givers : found;
  };
}

export const proceduresCalled = calledOrOnlyOne(procedures);
export const specialtiesCalled = calledOrOnlyOne(specialties);

export const categoriesFor = wordIndex(Object.entries(categories), ([, name]) => inBothLanguages(name, 1));

export const conditionsFor = wordIndex(conditions, condition => conditionClues(condition));

/** What may be wrong if somebody's words are a sign of danger: what they mention, then a general entry. */
export function dangersFor(text: string): Condition[] {
  const found = dangerIn(text);
  if (!found) return [];
  const named = conditionsFor(text).map(({ entry }) => entry);
  const general = conditions.filter(({ danger }) => danger === found.danger).slice(-1);
  return [...new Set([...named.filter(({ danger }) => danger === found.danger), ...general])];
}

export const proceduresFor = wordIndex(procedures, procedureClues);

/** Bills show doctors together with their specialty, so both find them. */
export const providersNamed = wordIndex(providers, ({ name, group = '', specialties: [main] }) => [
  [name, 1],
  [group, 0.6],
  ...inBothLanguages(main.name, 0.5),
  ...asCalled(main.calls, 0.5),
]);
