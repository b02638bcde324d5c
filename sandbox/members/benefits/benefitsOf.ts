/*
 * Builds the full list of what a plan covers, with prices and notes in one language. The plan's
 * flags choose a set of categories, and each category is a list of groups whose benefits share
 * their costs. For each group, the notes and prices are worked out once from the plan's terms and
 * then copied onto every benefit in it. Nothing is stored between calls, so the same plan is
 * computed afresh each time.
 */
import type { Benefits, MemberBenefit, PlanInfo } from '../../../src/services/member/benefits';
import type { Language } from '../../../src/services/member/session';
import { type Words, words } from '../../words';
import { approvalFor, conditionsFor, yearlyLimitFor } from '../careTerms';
import { allowance, healthProducts } from '../healthProducts';
import { type KindName, kindOfCare } from '../kindsOfCare';
import type { Plan } from '../plans';
import { termsOf } from '../planTerms';
import {
  type Category,
  type Costs,
  dentalCategories,
  healthCategories,
  medicareCategories,
  supplementCategories,
} from './categories';
import { valuesFor } from './prices';

/**
 * This key has no category in it, so a video visit has the same key wherever it is listed.
 */
const VIDEO_VISIT = 'benefitstext.vvtelemedviateladoc';

/**
 * Keys come from the English name in both languages, so rewording the English changes the key,
 * while rewording the Spanish does not. Each run of other characters becomes one hyphen, also at
 * the end: `Long-term blood sugar (A1C)` in `benefits.lab` gives
 * `benefits.lab.long-term-blood-sugar-a1c-`.
 */
const keyOf = (category: string, { en }: Words) =>
  en === 'Visit by video' ? VIDEO_VISIT : `${category}.${en.toLowerCase().replace(/[^a-z\d]+/g, '-')}`;

/**
 * The order of the checks decides for plans with several flags: dental-only wins over supplement,
 * and both win over Medicare.
 */
function categoriesOf({ flags }: Plan) {
  if (flags.isDentalOnly) return dentalCategories;
  if (flags.isMedSupp) return supplementCategories;
  return flags.medicare ? medicareCategories : healthCategories;
}

const APPROVED = words(
  '“Prior authorizations” shows what your doctor has asked for, and what we answered.',
  'En “Autorizaciones previas” está lo que pidió su médico y lo que respondimos.',
);

/** What members should know in addition to the price. */
function notesOn(plan: Plan, kind: KindName, language: Language) {
  const told = (notes: readonly Words[]) => notes.map(note => ({ text: note[language] }));
  // The approval notes are used twice: they open the web message, and having at least one of them
  // is what adds the tool tip.
  const approval = approvalFor(plan, kind);
  return {
    toolTip: told(approval.length ? [APPROVED] : []),
    webMessage: told([...approval, ...conditionsFor(plan, kind), ...yearlyLimitFor(plan, kind)]),
  };
}

/** Families read this list for all their people, so what the plan only pays for children has two prices. */
const AGES = [
  { age: words('Children under 19', 'Menores de 19 años'), isChild: true },
  { age: words('Adults', 'Adultos'), isChild: false },
];

/** The price of a benefit, or one for each place or age if it depends on that. */
function costsOf(category: string, costs: Costs, plan: Plan, language: Language) {
  // Kinds of care that the plan's price list names here get one price for children and one for
  // adults. Without such a list, no benefit is split by age.
  const { freeForChildren = [] } = termsOf(plan.contract.contractNumber).priceList;
  const part = (name: Words, kind: KindName, isChild?: boolean): MemberBenefit => ({
    label: [{ key: keyOf(category, name), text: name[language] }],
    value: valuesFor(plan, kind, language, isChild),
  });
  // Places come first: a benefit with a list of places is never split by age, even if one of its
  // kinds is free for children.
  if (typeof costs !== 'string') return { childBenefit: costs.map(([place, kind]) => part(place, kind)) };
  return freeForChildren.includes(costs)
    ? { childBenefit: AGES.map(({ age, isChild }) => part(age, costs, isChild)) }
    : { value: valuesFor(plan, costs, language) };
}

/**
 * Gives one entry for each name in each group, in the order of the category.
 */
function benefitsIn({ key, groups }: Category, plan: Plan, language: Language): MemberBenefit[] {
  const { uncounted = [] } = termsOf(plan.contract.contractNumber);
  return groups.flatMap(({ benefits, costs }) => {
    const kinds = typeof costs === 'string' ? [costs] : costs.map(([, kind]) => kind);
    // The notes follow the first kind only. For X-rays by place that is `xray`, although the last
    // place is priced as `hospital`.
    const [first] = kinds;
    const notes = first && notesOn(plan, first, language);
    // One uncounted kind is enough to take the whole group out of the maximum, whatever its other
    // places cost.
    const countsTowardMaximum = !kinds.some(kind => uncounted.includes(kindOfCare(kind).rate));
    const prices = costsOf(key, costs, plan, language);
    // The benefits of a group share the same note and price objects, so changing one entry in
    // place would change its neighbours too.
    return benefits.map(name => ({
      label: [{ key: keyOf(key, name), text: name[language] }],
      ...notes,
      countsTowardMaximum,
      ...prices,
    }));
  });
}

/**
 * This must stay equal to the key of the equipment category, or the allowance silently disappears
 * from the list.
 */
const EQUIPMENT = 'benefits.equipment';

/** Some plans have an allowance for these instead of a price. */
const healthProductsIn = ({ key }: Category, { flags }: Plan, language: Language): MemberBenefit[] =>
  key === EQUIPMENT && flags.isDsnp
    ? [
        {
          label: [{ key: keyOf(key, healthProducts), text: healthProducts[language] }],
          webMessage: [{ text: allowance()[language].replace(/<.?b>/g, '') }],
        },
      ]
    : [];

/**
 * `replace` with a string changes only the first hyphen: `pediatric-vision` becomes
 * `PEDIATRIC_VISION`, but a name with two hyphens would keep the second.
 */
const paper = (subHeader: string, name: string) => ({
  subHeader,
  link: `https://example.com/${name}.pdf?year=`,
  subSubCapability: name.replace('-', '_').toUpperCase(),
});

/** Health plans cover eyes and teeth for everybody, as their claims and prices also show. */
const eyesAndTeeth: PlanInfo = {
  integratedPediatricVisionIndicator: 'Yes',
  integratedAdultVisionIndicator: 'Yes',
  integratedPediatricDentalIndicator: 'Yes',
  integratedAdultDentalIndicator: 'Yes',
};

/** Everything that a plan covers, in the member's words. These are about a thousand entries. */
export function benefitsOf(plan: Plan, language: Language): Benefits {
  const { medicare, isDentalOnly } = plan.flags;
  return {
    memberBenefit: categoriesOf(plan).map(category => ({
      label: [{ key: category.key, text: category.name[language] }],
      webMessage: category.message && [{ text: category.message[language] }],
      childBenefit: [...benefitsIn(category, plan, language), ...healthProductsIn(category, plan, language)],
    })),
    planInfo: medicare || isDentalOnly ? {} : eyesAndTeeth,
    integratedVisionBenefitDocuments: [paper('pediatricVision', 'pediatric-vision')],
    integratedDentalBenefitDocuments: [
      paper('pediatricDental', 'pediatric-dental'),
      paper('adultDental', 'adult-dental'),
    ],
  };
}
