/*
 * Answers the benefits pages from the member's plan: the benefits themselves, search suggestions,
 * the plan year and the dental links. The list and the search both start from benefitsFor, so a
 * suggestion points to a benefit that the plan's own list contains. A search compares the typed
 * words with benefit names first, and turns to the wider names for care when that finds nothing.
 */
import { benefitOperations, type MemberBenefit } from '../../src/services/member/benefits';
import type { Language } from '../../src/services/member/session';
import { videoOperations } from '../../src/services/member/videos';
import { type Asking, answer } from '../answering';
import { kindNamedIn } from '../assistant/topicFor';
import { planFor } from '../care/asking';
import { proceduresCalled, specialtiesCalled } from '../care/search/meanings';
import { isFiller } from '../care/search/spelling';
import { benefitsOf } from '../members/benefits/benefitsOf';
import { hasCover } from '../members/cover';
import { kindOfCare } from '../members/kindsOfCare';
import { languageOf, mayChange } from '../members/openPlan';
import { relationshipsFor } from '../members/peopleSeen';
import { planYearOf } from '../members/planYear';
import { plain } from '../writing';

const benefitsFor = (asking: Asking) => benefitsOf(planFor(asking), languageOf(asking));

const MOST_SUGGESTIONS = 20;

/**
 * A benefit without a label gets an empty key and text, so the search can still compare it.
 */
const nameOf = ({ label = [] }: MemberBenefit) => ({ key: label[0]?.key ?? '', text: label[0]?.text ?? '' });

/** Care has more names than a list of benefits can contain: a "nerve test" is a visit to a specialist. */
function kindsCalled(asking: Asking, keyword: string) {
  // Procedures and specialties are looked up together. The broader guess of kindNamedIn counts
  // when neither knows the keyword, and flat() turns a missing guess into an empty list.
  const called = [...proceduresCalled(keyword), ...specialtiesCalled(keyword)].map(({ care }) => care);
  const kinds = called.length ? called : [kindNamedIn(keyword) ?? []].flat();
  return kinds.map(kind => kindOfCare(kind).name[languageOf(asking)]);
}

function suggestionsFor(asking: Asking, keyword = '') {
  const typed = plain(keyword).split(/\s+/);
  const telling = typed.filter(word => !isFiller(word));
  // Filler words are ignored unless the keyword has no others, when they are all there is to
  // search with. If nothing at all was typed, split leaves one empty word, which every name
  // includes, so the first benefits of the plan are suggested.
  const wanted = telling.length ? telling : typed;
  const all = benefitsFor(asking).memberBenefit.flatMap(category =>
    (category.childBenefit ?? []).map(nameOf).map(({ key, text }) => ({
      headerKey: nameOf(category).key,
      categoryKey: key,
      categoryValue: text,
    })),
  );
  /** Benefits with exactly this name come before similar ones. */
  const isOther = ({ categoryValue }: (typeof all)[number]) =>
    Number(plain(categoryValue) !== plain(keyword));
  // Each word must occur somewhere in the name, in any order. An exact name counts 0 and another
  // 1, so 0 - 1 puts the exact one in front. The sort is stable, so the rest keep the plan's
  // order.
  const named = all
    .filter(({ categoryValue }) => wanted.every(word => plain(categoryValue).includes(word)))
    .sort((one, other) => isOther(one) - isOther(other));
  const kinds = named.length ? [] : kindsCalled(asking, keyword);
  // Two names for care can lead to the same kind, and the Set keeps its benefits from being listed
  // twice. Kinds are compared with benefits by their text, so both must be in the same language.
  const ofKinds = [...new Set(kinds)].flatMap(kind =>
    all.filter(({ categoryValue }) => categoryValue === kind),
  );
  // The cut comes after sorting, so an exact name can't be lost among more than twenty matches.
  return [...named, ...ofKinds].slice(0, MOST_SUGGESTIONS);
}

function periodOf(asking: Asking) {
  const { from, to } = planYearOf(planFor(asking).contract.contractNumber ?? '');
  return { effectiveDate: from, expirationDate: to };
}

/** Those who may only look can't schedule a call with the nurse. */
const hasCarePrograms = (asking: Asking) =>
  !planFor(asking).flags.medicare && hasCover(asking) && mayChange(asking);

const DENTAL_PAGES: Readonly<Record<Language, readonly string[]>> = {
  en: ['dental-benefits.pdf', 'dental-questions', 'find-a-dentist'],
  es: ['es/beneficios-dentales.pdf', 'es/preguntas-sobre-sus-dientes', 'es/buscar-un-dentista'],
};

answer(benefitOperations, {
  getBenefitsInit: call => ({
    data: {
      popularSection: [
        { key: 'documentsAndForms', type: 'link' },
        ...(hasCarePrograms(call) ? [{ key: 'careProgram', type: 'link' }] : []),
      ],
    },
  }),
  getBenefitsInitForRelationshipList: call => ({
    data: relationshipsFor(call),
  }),
  getBenefits: call => ({ data: benefitsFor(call) }),
  getCoveragePeriod: call => ({ data: periodOf(call) }),
  getKeywordSearch: call => ({ data: { suggestions: suggestionsFor(call, call.request.keyword) } }),
  getDentalInit: call => ({ data: relationshipsFor(call) }),
  getDentalCoverage: call => ({
    data: DENTAL_PAGES[languageOf(call)].map(page => ({ linkUrl: `https://example.com/${page}` })),
  }),
});

answer(videoOperations, { getSundaySkyVideoData: () => ({ data: { uuid: 'benefits' } }) });
