/*
 * Turns what somebody types into suggested terms and providers. `suggest` first looks for signs of
 * danger, which replace the whole answer unless the text reads as a person's name. Otherwise
 * `termsFor` collects terms from the sections asked for, and `providersFor` looks up names
 * separately. Searches return scored hits, best first; `best` cuts them to a short list before
 * they become terms in the chosen language.
 */
import type {
  SuggestedProvider,
  SuggestedTerm,
  Suggestions,
} from '../../../src/services/member/findCareChoices';
import type { Language } from '../../../src/services/member/session';
import type { Position } from '../../town/geometry';
import type { Condition } from '../conditions';
import { languages } from '../languages';
import type { Procedure } from '../procedures';
import { isFacility, mainSpecialty } from '../provider';
import { photoOf, registered } from '../records';
import type { Specialty } from '../specialties';
import {
  categoriesFor,
  conditionsFor,
  dangersFor,
  proceduresCalled,
  proceduresFor,
  specialtiesCalled,
  specialtiesFor,
  specialtiesToVisit,
} from './meanings';
import { isCommonName, isName, peopleCalled, peopleMeant } from './names';
import { nearestOffice } from './places';
import { wordsIn } from './spelling';
import type { Hit } from './wordIndex';

interface Question {
  text: string;
  /** "All", or the only section to search in. */
  section: string;
  language: Language;
  /**
   * Without it, no distance is known, and the first office of each provider counts as the nearest.
   */
  from?: Position;
  /**
   * An empty list means no restriction.
   */
  networks: readonly string[];
  /** Prices are shown beside the results, so they must be those of what somebody searches for. */
  tellsCosts?: boolean;
}

const MOST = 5;

/**
 * Hits must arrive with the best score first, because only the first ones are kept. A score equal
 * to `least` is dropped too.
 */
const best = <Entry>(hits: readonly Hit<Entry>[], least = 0) =>
  hits
    .filter(({ score }) => score > least)
    .slice(0, MOST)
    .map(({ entry }) => entry);

/**
 * A single unfinished word can reach this: "hear" for "heart" gives 0.75 + 0.2 * 4 / 5 = 0.91 in a
 * name of full weight, but "hea" only 0.87.
 */
const SURE = 0.9;
/**
 * "heart" scores 0.5 at most against "hearing", as only the beginning is similar, so it is
 * dropped. One typing error in a name of full weight gives 0.6 and stays.
 */
const GUESSED = 0.5;

/** If a section knows "heart", other sections mustn't suggest "hearing" as if it were a typing error. */
const leastFor = (text: string) =>
  [specialtiesFor, conditionsFor, proceduresFor].some(find => (find(text)[0]?.score ?? 0) >= SURE)
    ? GUESSED
    : 0;

/** The app recognises only this specialty by its name. */
const SURGERY_CENTER = '304';
const SURGERY_CENTER_NAMES = { en: 'Ambulatory Surgical Center', es: 'Centro Quirúrgico Ambulatorio' };

/**
 * `code` has the category here, unlike in other terms. The specialty's own code is in
 * `specialties`, even where `id` is a name.
 */
export const specialtyTerm = (
  { code, number, category, name }: Specialty,
  language: Language,
): SuggestedTerm => ({
  type: 'specialty',
  term: name[language],
  id: code === SURGERY_CENTER ? SURGERY_CENTER_NAMES[language] : code,
  parent: category,
  code: category,
  specialties: [code],
  opdTaxGrpCode: String(number),
  opdWebCategoryCodes: code === SURGERY_CENTER ? [code] : undefined,
});

/**
 * The order of `treatedBy` matters: its first specialty decides the parent, which is undefined if
 * there is none.
 */
export const conditionTerm = ({ code, name, treatedBy }: Condition, language: Language): SuggestedTerm => ({
  type: 'condition',
  term: name[language],
  id: code,
  parent: treatedBy[0]?.category,
  code,
  category: name[language],
  specialties: treatedBy.map(specialty => specialty.code),
  opdTaxonomyGroupingCodes: treatedBy.map(({ number }) => String(number)),
});

export const procedureTerm = (
  { code, name, category, subCategory, doneBy }: Procedure,
  language: Language,
): SuggestedTerm => ({
  type: 'procedure',
  term: name[language],
  id: code,
  parent: doneBy[0]?.category,
  code,
  category: category[language],
  subCategory: subCategory[language],
});

function costTerms(text: string, language: Language): SuggestedTerm[] {
  const found = best(proceduresFor(text), leastFor(text));
  // A set keeps the order of insertion, so the first group is the category of the best procedure,
  // and only that one is suggested below.
  const groups = new Set(found.map(({ category }) => category[language]));
  return [
    ...found.map(procedure => procedureTerm(procedure, language)),
    ...[...groups].slice(0, 1).map(term => ({ type: 'procedure-category' as const, term, category: term })),
  ];
}

function providersFor({ text, section, language, from, networks }: Question): SuggestedProvider[] {
  const meant = peopleMeant(text).map(({ entry }) => entry);
  // Filtering comes before the cut to `MOST`, so unwanted entries don't take up places. One shared
  // network is enough.
  const named = meant.filter(entry => {
    const isWanted = section === 'All' || isFacility(entry) === (section === 'F');
    return isWanted && (networks.length === 0 || entry.networks.some(network => networks.includes(network)));
  });
  // People and facilities are limited separately, so many similar doctors can't push out a
  // hospital. People come first, whatever the scores.
  const [people, places] = [named.filter(({ person }) => person), named.filter(isFacility)];
  return [...people.slice(0, MOST), ...places.slice(0, MOST)].map(provider => ({
    category: isFacility(provider) ? 'facilities' : 'physicians',
    name: provider.name,
    lastName: provider.person?.last,
    specialty: mainSpecialty(provider).name[language],
    distance: nearestOffice(provider, from).miles,
    npi: registered('1', provider.key),
    id: provider.key,
    providerPhotoUrl: photoOf(provider),
  }));
}

type Section = 'S' | 'CS' | 'CC';

/**
 * With prices, specialties show that of a visit. Those that only do the work in question are left out, unless nobody
 * knows its price.
 */
const specialtiesIn = ({ text, tellsCosts }: Question) =>
  tellsCosts && (specialtiesToVisit(text).length || proceduresFor(text).length)
    ? specialtiesToVisit(text)
    : specialtiesFor(text);

const TERMS: Readonly<Record<Section, (question: Question) => SuggestedTerm[]>> = {
  S: question => {
    const { text, language } = question;
    const kinds = categoriesFor(text).map(({ entry: [id, name], score }) => {
      const term: SuggestedTerm = { type: 'type', term: name[language], id, parent: null, code: id };
      return { entry: term, score };
    });
    const within = specialtiesIn(question).map(({ entry, score }) => ({
      entry: specialtyTerm(entry, language),
      score,
    }));
    // At most two categories compete with the specialties. Sorting is needed because `best` trusts
    // the order; with equal scores, categories stay in front.
    const hits = [...kinds.slice(0, 2), ...within].sort((one, other) => other.score - one.score);
    return best(hits, leastFor(text));
  },
  // Conditions that are care are removed before the cut if prices are shown, so illnesses fill the
  // list.
  CS: ({ text, language, tellsCosts }) =>
    best(
      conditionsFor(text).filter(({ entry }) => !tellsCosts || !entry.isCare),
      leastFor(text),
    ).map(condition => conditionTerm(condition, language)),
  CC: ({ text, language }) => costTerms(text, language),
};

/**
 * With "All", terms appear in this order.
 */
const SECTIONS: readonly Section[] = ['S', 'CS', 'CC'];

/** If somebody names a certain procedure, they want its price, not that of something similar. */
function named({ text, section, language, tellsCosts }: Question): SuggestedTerm[] {
  const works = tellsCosts && section === 'All' ? proceduresCalled(text) : [];
  // A specialty's exact name is only added beside a named procedure. Alone, it leaves this empty,
  // and `termsFor` searches as usual.
  return works.length
    ? [
        ...works.slice(0, MOST).map(work => procedureTerm(work, language)),
        ...specialtiesCalled(text).map(specialty => specialtyTerm(specialty, language)),
      ]
    : [];
}

function termsFor(question: Question): SuggestedTerm[] {
  const { section } = question;
  const sure = named(question);
  // Sections for providers match no key here and get no terms.
  return sure.length
    ? sure
    : SECTIONS.filter(key => section === 'All' || section === key).flatMap(key => TERMS[key](question));
}

/** If somebody may be in danger, only what helps at once is suggested. */
function helpAtOnce(dangers: readonly Condition[], language: Language): Suggestions {
  // Only the first specialty of each condition helps, and the set removes repetitions if several
  // conditions share it.
  const helpers = new Set(dangers.flatMap(({ treatedBy }) => treatedBy.slice(0, 1)));
  return {
    terms: [
      ...[...helpers].map(helper => specialtyTerm(helper, language)),
      ...dangers.map(danger => conditionTerm(danger, language)),
    ],
    providers: [],
  };
}

/**
 * Only the beginning of the word is fixed, so "speaks", "speaking" and "hablo" all count.
 * "Spanish" without such a word sets no language.
 */
const SPEAKS = /\b(speak|habl)/;

/** "A dermatologist who speaks Spanish" */
function spokenIn(text: string, language: Language) {
  const said = wordsIn(text).join(' ');
  const isNamed = (name: string) => said.includes(wordsIn(name).join(' '));
  const named = Object.entries(languages).find(([, { en, es }]) => isNamed(en) || isNamed(es));
  return named && SPEAKS.test(said) ? { value: named[0], label: named[1][language] } : undefined;
}

/** Suggestions for an unfinished text. */
export function suggest(question: Question): Suggestions {
  const { text, section, language } = question;
  const { bySurname, hasTitle } = peopleCalled(text);
  // A title alone isn't enough: after "Dr.", words that clearly mean care are still checked for
  // danger.
  const isSomebody = bySurname || isCommonName(text) || (hasTitle && isName(text));
  // Names can look like words for danger.
  const dangers = isSomebody ? [] : dangersFor(text);
  if (dangers.length) return helpAtOnce(dangers, language);
  const hasProviders = ['All', 'P', 'F'].includes(section);
  const spoken = spokenIn(text, language);
  // A name only suppresses terms where providers can be shown instead. In a section for terms, it
  // is searched like other words.
  return {
    terms: hasProviders && isName(text) ? [] : termsFor(question).map(term => ({ ...term, spoken })),
    providers: hasProviders ? providersFor(question) : [],
  };
}
