/*
 * Supplies the choices that members see around the care search: categories, specialties, filters,
 * quick links, common searches and networks. Most come from fixed tables with texts in both
 * languages, and the request itself names the language to use. The plan narrows some of them: a
 * dental plan gets its own quick link and common searches, and the link to prices goes when cover
 * has ended. Nothing here is changed by a request, so handlers can be called in any order.
 */
import {
  findCareChoiceOperations,
  type QuickLink,
  type SuggestedTerm,
} from '../../../src/services/member/findCareChoices';
import { networkOperations } from '../../../src/services/member/networks';
import type { Language } from '../../../src/services/member/session';
import { answer, type Call } from '../../answering';
import { languageIn, listIn, planFor, textIn } from '../../care/asking';
import { conditionOf, conditions } from '../../care/conditions';
import { hasLevels } from '../../care/costs/limits';
import { languages } from '../../care/languages';
import { networks, networksFor } from '../../care/networks';
import { procedures } from '../../care/procedures';
import { conditionTerm, procedureTerm, specialtyTerm } from '../../care/search/suggest';
import {
  categories,
  categoriesInOrder,
  codesIn,
  specialties,
  specialty,
  specialtyOf,
} from '../../care/specialties';
import { hoursTexts, patientTexts, programTexts } from '../../care/wording';
import { hasEnded } from '../../members/cover';
import { type Words, words } from '../../words';

/**
 * Object() turns a missing body into an empty object, since Reflect.get throws on anything that
 * isn't an object. languageIn then decides what an absent language means.
 */
const languageOf = ({ request }: Pick<Call, 'request'>): Language =>
  languageIn(Reflect.get(Object(request), 'language'));

/**
 * Takes a table once, when the handlers are set up, and returns the handler that reads it. With {
 * F: words('Female', 'Mujer') }, a request in Spanish gets { value: 'F', label: 'Mujer' }.
 */
const choicesOf = (texts: Readonly<Record<string, Words>>) => (call: Pick<Call, 'request'>) => ({
  data: Object.entries(texts).map(([value, label]) => ({ value, label: label[languageOf(call)] })),
});

const ALL = words('All', 'Todos');

/**
 * S, CS and CC are also the keys of commonSearches, so a section and its common searches must keep
 * the same code.
 */
const SECTIONS = {
  All: ALL,
  P: words('Provider name', 'Nombre del médico'),
  F: words('Facility name', 'Nombre del centro'),
  S: words('Specialties', 'Especialidades'),
  CS: words('Conditions and services', 'Problemas de salud y servicios'),
  CC: words('Cost of care', 'Costo de la atención'),
};

/**
 * The name serves both as the category's name and as its triage type, so the two can't differ
 * within a quick link.
 */
const part = (categoryName: string, categoryCode: string) => ({
  categoryName,
  categoryCode,
  triageCategoryType: categoryName,
});

/** The first choices, and the categories to which each of them leads. */
const QUICK_LINKS: readonly QuickLink[] = [
  { triageCategoryType: 'primaryCare', displayCode: '01', categoryCode: '01' },
  {
    triageCategoryType: 'specialists',
    displayCode: '02',
    categoryCode: '02',
    triageCategories: [part('triageSpecialist', '02'), part('vision', 'VIS'), part('supportServices', 'SUP')],
  },
  { triageCategoryType: 'urgentCareCenters', displayCode: '11', categoryCode: '11' },
  {
    triageCategoryType: 'behavioralHealth',
    displayCode: '12',
    categoryCode: '12',
    triageCategories: [
      part('mentalHealthProfessional', 'MHP'),
      part('mentalHealthFacility', 'MHF'),
      part('addictionTreatmentFacility', 'ATF'),
    ],
  },
  {
    triageCategoryType: 'facilities',
    displayCode: '03',
    categoryCode: '03',
    triageCategories: [
      part('hospitalFacility', '03'),
      part('labTesting', '04'),
      part('x-RayImaging', '05'),
      part('urgentCareCenters', '11'),
      part('mentalHealthFacility', 'MHF'),
      part('addictionTreatmentFacility', 'ATF'),
    ],
  },
  { triageCategoryType: 'pharmacy', displayCode: '07', categoryCode: '07' },
  { triageCategoryType: 'dental', displayCode: '04', categoryCode: '08' },
  { triageCategoryType: 'costEstimate' },
];

/**
 * Chosen by category code and not by display code. The dental link is displayed as '04' but leads
 * to category '08', while '04' as a category is lab testing.
 */
const DENTAL = QUICK_LINKS.filter(({ categoryCode }) => categoryCode === '08');

const link = (id: string) => ({ id, key: id, type: 'externalLink' });

/**
 * Specialties are listed by code, but conditions and procedures by their English name, whatever
 * language the member reads.
 */
interface Common {
  specialties: readonly string[];
  conditions: readonly string[];
  procedures: readonly string[];
}

/**
 * The names must match those in the lists of conditions and procedures to the letter. One that is
 * reworded there disappears from the common searches without an error.
 */
const COMMON: Common = {
  specialties: ['008', '020', '007', '064', 'D01'],
  conditions: ['Back pain', 'Cold and flu', 'Anxiety'],
  procedures: ['Yearly check-up', 'MRI of the knee'],
};

const COMMON_FOR_TEETH: Common = {
  specialties: ['D01', 'D04', 'D02'],
  conditions: ['Toothache', 'Crooked teeth'],
  procedures: [],
};

/** What members search for most. */
const commonSearches = (common: Common, language: Language): Readonly<Record<string, SuggestedTerm[]>> => ({
  S: common.specialties.map(code => specialtyTerm(specialty(code), language)),
  CS: conditions
    .filter(({ name }) => common.conditions.includes(name.en))
    .map(entry => conditionTerm(entry, language)),
  CC: procedures
    .filter(({ name }) => common.procedures.includes(name.en))
    .map(entry => procedureTerm(entry, language)),
});

/**
 * When codesIn finds no codes for the category, nothing is filtered and all specialties are
 * returned.
 */
const inCategory = (code?: string | null) => {
  const codes = codesIn(code);
  return specialties.filter(entry => !codes || codes.has(entry.code));
};

answer(findCareChoiceOperations, {
  getFindCareCategoryCodes: call => {
    // Joining the list makes this true only when the dental network is the sole one asked for.
    // Dental together with another network still gets all the categories.
    const isDental = listIn(call.request.networkList).join() === networks.dental;
    return {
      provider: {
        planCategoryList: categoriesInOrder
          .filter(([categoryCode]) => !isDental || categoryCode === '08')
          .map(([categoryCode, name]) => ({ categoryCode, categoryName: name[languageOf(call)] })),
      },
    };
  },
  // The choice of everything comes first and repeats the category that was asked for, while the
  // specialties after it each carry their own.
  getFindCareSubCategoryCodes: call => ({
    subCategoryCode: {
      planSubCategoryList: [
        {
          categoryCode: textIn(call.request.categoryCode),
          subCategoryCode: 'All',
          subCategoryName: ALL[languageOf(call)],
        },
        ...inCategory(textIn(call.request.categoryCode)).map(({ code, category, name }) => ({
          categoryCode: category,
          subCategoryCode: code,
          subCategoryName: name[languageOf(call)],
        })),
      ],
    },
  }),
  // The value is the translated name and not the code, so it changes with the language. Use
  // subCategoryCode to identify a specialty.
  getSubCategoryCode: call => ({
    data: inCategory(call.request.categoryCode).map(({ code, category, name }) => ({
      value: name[languageOf(call)],
      label: name[languageOf(call)],
      categoryCode: category,
      subCategoryCode: code,
    })),
  }),
  getLanguages: choicesOf(languages),
  getProviderGenderTypes: choicesOf({
    A: words('No preference', 'Sin preferencia'),
    F: words('Female', 'Mujer'),
    M: words('Male', 'Hombre'),
  }),
  getProviderOfficeHoursTypes: choicesOf(hoursTexts),
  getProviderAcceptingPatientTypes: choicesOf(patientTexts),
  getProviderPrograms: choicesOf(
    Object.fromEntries(Object.entries(programTexts).map(([code, { title }]) => [code, title])),
  ),
  getQuickLinkCode: call => {
    // The list is copied because DENTAL is shared by all requests and must stay as it is.
    if (planFor(call).flags.isDentalOnly) return { data: [...DENTAL] };
    // Prices depend on the plan, so there are none after it has ended.
    return { data: QUICK_LINKS.filter(({ categoryCode }) => categoryCode || !hasEnded(call)) };
  },
  getSmartSearchCategoriesRequest: choicesOf(SECTIONS),
  getCommonSearchesRequest: call => {
    const common = planFor(call).flags.isDentalOnly ? COMMON_FOR_TEETH : COMMON;
    const terms = commonSearches(common, languageOf(call));
    // A type without a list of its own gets all three joined, in the order S, CS, CC. An empty
    // list still counts as an answer: a dental plan that asks for CC gets no terms, not all of
    // them.
    return { data: terms[call.request.type] ?? Object.values(terms).flat() };
  },
  getFooterLinks: () => ({
    data: [
      {
        title: 'otherResources',
        data: [
          link('calveraDepartmentOfHealth'),
          link('americanBoardOfMedicalSpecialties'),
          link('mentalHealthSubstance'),
          { ...link('compareMedicalCosts'), hasTou: true },
          link('nationallyLabel'),
          { ...link('findADentist'), isVisible: ['Dental'] },
          { id: 'careTeamPage', key: 'careTeamPage', type: 'link', link: 'myCareTeam' },
        ],
      },
    ],
  }),
  getPpoInfo: call => ({ data: { isPpnEligible: hasLevels(planFor(call).contract.contractNumber ?? '') } }),
  getTriageConditionRequest: call => {
    // The codes arrive as text such as '[008,020]', so brackets and commas both separate them.
    // Pieces that name no specialty drop out through flatMap.
    const asked = listIn(call.context.req.query('subCategoryCode'), /[[\],]/).flatMap(
      code => specialtyOf(code) ?? [],
    );
    // Specialties that were asked for come before the condition. Without any, the specialties that
    // treat the condition are used, and an unknown condition gives an empty list.
    const care = asked.length > 0 ? asked : (conditionOf(call.request.conditionCode)?.treatedBy ?? []);
    const language = languageOf(call);
    return {
      data: care.map(({ code, category, name }) => ({
        categoryCode: category,
        categoryDescription: categories[category][language],
        subCategoryCode: code,
        subCategoryDescription: name[language],
      })),
    };
  },
});

answer(networkOperations, {
  getNetworkCodes: call => ({
    networks: {
      memberNetworkList: networksFor(planFor(call)).map(networkCode => {
        // Each network is marked as either dental or health, never both, so a plan with both kinds
        // of cover needs two entries.
        const dental = networkCode === networks.dental;
        return { networkCode, dental, health: !dental };
      }),
    },
  }),
});
