/*
 * Answers requests for one provider's details, for a comparison of several, and for the procedures
 * they can be compared by. Details and comparisons share recordOf, and a comparison adds cost rows
 * from costsOf, which prices a chosen procedure or else a plain visit. The procedure operations
 * all take one field from lists, which narrows the procedures step by step by provider, category
 * and subcategory.
 */
import {
  type ComparedProviders,
  type Procedure as ProcedureChoice,
  type ProceduresRequest,
  type ProviderDetailsRequest,
  procedureOperations,
  providerOperations,
} from '../../../src/services/member/providers';
import type { Language } from '../../../src/services/member/session';
import { type Asking, answer, type Call, refuse } from '../../answering';
import { languageIn, payerFor, personIn, planFor, textIn } from '../../care/asking';
import { pricedFor } from '../../care/costs/costDetails';
import type { Payer } from '../../care/costs/limits';
import { shareOf, visitTo } from '../../care/costs/share';
import { detailsOf } from '../../care/details';
import { type Procedure, procedureOf, procedures } from '../../care/procedures';
import { officeOf, providerOf } from '../../care/providers';
import { milesTo } from '../../care/search/places';
import { careTeamFor } from '../../care/team/careTeams';
import { cents } from '../../members/claims/shares';
import { kindOfCare } from '../../members/kindsOfCare';
import { languageOf } from '../../members/openPlan';
import { isDigital } from '../../members/plans';
import { words } from '../../words';
import { placeIn } from './searchWishes';

/**
 * The values come straight from a request, so all are unknown and must pass through textIn,
 * placeIn or languageIn before use.
 */
interface Which {
  providerKey?: unknown;
  addressKey?: unknown;
  address?: unknown;
  language?: unknown;
}

/**
 * Combines three sources into one record. If they share a field, the later one wins: marks over
 * details, and prices over both.
 */
function recordOf(call: Asking, { providerKey, addressKey, address, language }: Which) {
  const provider = providerOf(textIn(providerKey));
  if (!provider) throw refuse(404, 'No such provider');
  // The distance is measured to this office, not to the provider's nearest one.
  const office = officeOf(provider, textIn(addressKey));
  const from = placeIn(address, call);
  const near = { provider, office, from, miles: milesTo(office, from) };
  return {
    ...detailsOf(near, languageIn(language), isDigital(planFor(call))),
    ...careTeamFor(call).marksOf(provider.key),
    ...pricedFor(payerFor(call), visitTo(provider), languageIn(language), true),
  };
}

const shown = (call: Call<ProviderDetailsRequest>) => ({ provider: recordOf(call, call.request) });

const YOU_PAY = words('You pay', 'Usted paga');
const PLAN_PAYS = words('Your plan pays', 'Su plan paga');
const TOTAL = words('Price', 'Precio');

const dollars = (amount: number) => amount.toFixed(2);

/**
 * Returns up to three rows, which add up: a total of 180 with a member's share of 45 leaves 135.00
 * for the plan.
 */
function costsOf(payer: Payer, key: string, procedure: Procedure | undefined, language: Language) {
  const provider = providerOf(key);
  const work = procedure ?? (provider && visitTo(provider));
  const share = provider && work && shareOf(payer, provider, work);
  // A procedure goes by its own name. A plain visit is described by its kind of care, and just if
  // it has a price.
  const description = (procedure ?? (work?.price ? kindOfCare(work.care) : undefined))?.name[language];
  // Without a share the row for the member remains, but with no amount, so that the comparison
  // still has something to show.
  if (!share) return [{ title: YOU_PAY[language], description }];
  return [
    { title: TOTAL[language], description, amount: dollars(share.total) },
    { title: PLAN_PAYS[language], amount: dollars(cents(share.total - share.member)) },
    { title: YOU_PAY[language], amount: dollars(share.member) },
  ];
}

interface Compared {
  language: string;
  procedureCode?: string | null;
  partyId?: string;
}

/**
 * The payer and the procedure are worked out once and used for all providers, so the columns can
 * be compared.
 */
function compared(
  call: Asking,
  keys: readonly Which[],
  { language, procedureCode, partyId }: Compared,
): ComparedProviders {
  const payer = payerFor(call, personIn(partyId));
  const procedure = procedureOf(procedureCode);
  return {
    providers: keys.map(which => ({
      ...recordOf(call, { ...which, language }),
      costDetails: costsOf(payer, textIn(which.providerKey) ?? '', procedure, languageIn(language)),
    })),
  };
}

answer(providerOperations, {
  getProviderDetails: shown,
  getEpsProviderDetails: shown,
  // Empty places are dropped and the order stays, so two providers compare as well as three.
  postCompareProviders: call => {
    const { provider1, provider2, provider3 } = call.request;
    const picked = [provider1, provider2, provider3].flatMap(provider => provider ?? []);
    return compared(call, picked, call.request);
  },
  postOosCompareProviders: call => compared(call, call.request.providers, call.request),
});

/**
 * Label and value are the same text, because the app sends back what it has shown.
 */
const choiceOf = (text: string) => ({ label: text, value: text });
const different = (texts: readonly string[]) => [...new Set(texts)].map(choiceOf);

const procedureChoice = (procedure: Procedure, language: Language): ProcedureChoice => ({
  label: procedure.name[language],
  type: procedure.name[language],
  value: {
    code: procedure.code,
    category: procedure.category[language],
    subCategory: procedure.subCategory[language],
  },
});

/** The procedures of one provider or, without one, all of them. */
function proceduresOf(request: ProceduresRequest) {
  // One shared specialty is enough for a procedure to count as the provider's own.
  const provider = providerOf(request.providerId);
  return provider
    ? procedures.filter(({ doneBy }) => doneBy.some(specialty => provider.specialties.includes(specialty)))
    : procedures;
}

/**
 * A missing text fits everything. Otherwise both languages are accepted, so a choice still fits
 * after the member has switched languages.
 */
const isIn = (text: unknown, { en, es }: { en: string; es: string }) =>
  !textIn(text) || text === en || text === es;

/** Lists are in the member's language, and so are the choices that the app sends back. */
const lists = (call: Asking & { request: ProceduresRequest }) => {
  const language = languageOf(call);
  const { category, subCategory } = call.request;
  const own = proceduresOf(call.request);
  const inCategory = own.filter(procedure => isIn(category, procedure.category));
  // Categories come from all of the provider's procedures, not from the chosen category, so the
  // member can still switch to another. Subcategories follow the category, and procedure codes
  // follow both.
  return {
    categories: different(own.map(procedure => procedure.category[language])),
    subCategories: different(inCategory.map(procedure => procedure.subCategory[language])),
    procedureCodes: inCategory
      .filter(procedure => isIn(subCategory, procedure.subCategory))
      .map(procedure => procedureChoice(procedure, language)),
  };
};

answer(procedureOperations, {
  // Passes an empty request, so this list doesn't depend on a provider or on earlier choices.
  getCategoriesRequest: ({ member, memory }) => ({
    categories: lists({ member, memory, request: {} }).categories,
  }),
  getSubCategoriesRequest: call => ({ subCategories: lists(call).subCategories }),
  getProcedureCodesRequest: call => ({ procedureCodes: lists(call).procedureCodes }),
  getProviderProcCategoriesRequest: call => ({ categories: lists(call).categories }),
  getProviderProcSubCategoriesRequest: call => ({ subCategories: lists(call).subCategories }),
  getProviderProcCodesRequest: call => ({ procedureCodes: lists(call).procedureCodes }),
});
