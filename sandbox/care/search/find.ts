import type { Position } from '../../town/geometry';
import { conditionOf } from '../conditions';
import { procedureOf } from '../procedures';
import { isFacility, mainSpecialty } from '../provider';
import { providers } from '../providers';
import { codesIn, specialtyOf } from '../specialties';
import { specialtiesFor } from './meanings';
import { isName, peopleMeant } from './names';
import { milesAround, type Near, nearestOffice } from './places';
import { wordsIn } from './spelling';

/** What to search for. If nothing is given, it finds everybody. */
export interface Wanted {
  from?: Position;
  miles?: number;
  state?: string;
  category?: string;
  specialty?: string;
  /** Codes of specialties. One of them is enough. */
  anyOf?: readonly string[];
  condition?: string;
  procedure?: string;
  /** A name, or anything else that members may type there. */
  name?: string;
  networks?: readonly string[];
  /** The patient's age group. Doctors who only treat the other one come last. */
  ages?: 'adults' | 'children';
  only?: readonly ((found: Near) => boolean)[];
}

type Test = (found: Near) => boolean;

const doesAny =
  (codes: ReadonlySet<string>): Test =>
  ({ provider }) =>
    provider.specialties.some(({ code }) => codes.has(code));

/** By code, such as "020", or by the number in the newer search. */
const codesNamed = (codes: readonly string[]) =>
  new Set(codes.flatMap(code => specialtyOf(code)?.code ?? []));

/** Everybody with a similar name, by key, and how similar it is. */
const namesLike = (text: string) => new Map(peopleMeant(text).map(({ entry, score }) => [entry.key, score]));

/** Finds people by name or, if nobody has this name, by what the words mean. */
function called(text: string): Test {
  const named = namesLike(text);
  if (named.size > 0) return ({ provider }) => named.has(provider.key);
  const [best] = isName(text) ? [] : specialtiesFor(text);
  return best ? doesAny(new Set([best.entry.code])) : () => false;
}

function testsFor(wanted: Wanted): Test[] {
  const { category, specialty, anyOf = [], condition, procedure, name, networks, state, miles } = wanted;
  const codes = codesIn(category);
  const one = specialtyOf(specialty);
  const treatment = conditionOf(condition);
  const work = procedureOf(procedure);
  return [
    ...(codes ? [doesAny(codes)] : []),
    ...(one ? [doesAny(new Set([one.code]))] : []),
    ...(anyOf.length > 0 ? [doesAny(codesNamed(anyOf))] : []),
    ...(treatment ? [doesAny(new Set(treatment.treatedBy.map(({ code }) => code)))] : []),
    ...(work ? [doesAny(new Set(work.doneBy.map(({ code }) => code)))] : []),
    ...(name && wordsIn(name).length > 0 ? [called(name)] : []),
    ...(networks?.length
      ? [({ provider }: Near) => provider.networks.some(network => networks.includes(network))]
      : []),
    ...(state ? [({ office }: Near) => office.place.state === state] : []),
    ...(miles ? [(found: Near) => milesAround(found) <= miles] : []),
    ...(wanted.only ?? []),
  ];
}

export function find(wanted: Wanted): Near[] {
  const tests = testsFor(wanted);
  const names = wanted.name ? namesLike(wanted.name) : undefined;
  return providers
    .map(provider => ({
      ...nearestOffice(provider, wanted.from),
      likeness: names?.get(provider.key),
      isForOthers: wanted.ages !== undefined && ![wanted.ages, 'all'].includes(provider.ages),
    }))
    .filter(found => tests.every(test => test(found)));
}

export type Order = 'best' | 'name' | 'distance' | 'cost';

const sortedName = ({ provider: { person, name } }: Near) =>
  person ? `${person.last} ${person.first}` : name.replace(/^The /, '');

const quality = ({ provider }: Near) =>
  Number(provider.isPreferred) + Number(provider.programs.includes('quality')) - Number(isFacility(provider));

/** How many extra miles a good doctor is worth. Those without room for new patients count as far away. */
const MILES_FOR_QUALITY = 1.5;
const MILES_FOR_ROOM = 50;

/** In an emergency, only the distance matters. */
const isUrgent = ({ provider }: Near) => ['emergency', 'urgent'].includes(mainSpecialty(provider).care);

const hasRoom = ({ provider, isForOthers }: Near) => provider.patients === 'OP' && !isForOthers;

const effort = (near: Near) =>
  isUrgent(near)
    ? away(near)
    : away(near) - MILES_FOR_QUALITY * quality(near) + (hasRoom(near) ? 0 : MILES_FOR_ROOM);

const away = ({ miles = Number.MAX_SAFE_INTEGER }: Near) => miles;

interface Sorting {
  isDescending?: boolean;
  costOf?: (near: Near) => number | null | undefined;
}

/** Providers without a cost, or without a place on the map, come last in both directions. */
export function inOrder(
  found: readonly Near[],
  order: Order,
  { isDescending = false, costOf = () => undefined }: Sorting = {},
): Near[] {
  const direction = isDescending ? -1 : 1;
  const byValue = (value: (near: Near) => number | undefined) => (one: Near, other: Near) => {
    const [a, b] = [value(one), value(other)];
    if (a === undefined || b === undefined) return Number(a === undefined) - Number(b === undefined);
    return direction * (a - b) || away(one) - away(other);
  };
  if (order === 'name')
    return [...found].sort((one, other) => direction * sortedName(one).localeCompare(sortedName(other)));
  if (order === 'distance') return [...found].sort(byValue(({ miles }) => miles));
  if (order === 'cost') {
    const costs = new Map(found.map(near => [near, costOf(near) ?? undefined]));
    return [...found].sort(byValue(near => costs.get(near)));
  }
  return [...found].sort(
    (one, other) => (other.likeness ?? 0) - (one.likeness ?? 0) || effort(one) - effort(other),
  );
}
