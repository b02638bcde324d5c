import { procedures } from '../../care/procedures';
import { wordsIn } from '../../care/search/spelling';
import { specialties } from '../../care/specialties';
import { dentalCategories, healthCategories } from '../../members/benefits/categories';
import { type KindName, kindNames, kindOfCare } from '../../members/kindsOfCare';
import { openPlan } from '../../members/openPlan';
import type { Words } from '../../words';
import { carePrice } from '../carePrice';
import type { Topic } from '../topic';
import { coverage } from './plan';

interface Care {
  name: Words;
  kind: KindName;
  calls?: readonly string[];
}

/** Longer names consist of two lists, and the first one says enough: "MRI", not "MRI of the elbow". */
const LONGEST_LIST = 30;

const benefitsIn = (categories: typeof healthCategories): Care[] =>
  categories.flatMap(({ groups }) =>
    groups.flatMap(({ benefits, costs }) => {
      const kind = typeof costs === 'string' ? costs : costs[0]?.[1];
      return kind && benefits.length <= LONGEST_LIST ? benefits.map(name => ({ name, kind })) : [];
    }),
  );

const ofTeeth = benefitsIn(dentalCategories);

/** For members whose plan only covers dental care: their "X-ray" is a "Dental X-ray". */
const amongTeeth = ({ name, calls = [] }: Care) =>
  ofTeeth.find(benefit =>
    [name.en, name.es, ...calls].map(wordsIn).some(all => {
      const words = wordsIn(`${benefit.name.en} ${benefit.name.es}`);
      return all.every(word => words.includes(word));
    }),
  );

const priced = (care: Care): Topic => ({
  asked: [care.name.en, care.name.es, ...(care.calls ?? [])].map(call => call.replaceAll(',', '')).join(', '),
  needs: 'cover',
  isCare: true,
  kind: care.kind,
  answer: asking => {
    const { name, kind } = (openPlan(asking)?.flags.isDentalOnly && amongTeeth(care)) || care;
    return carePrice(name, kind, asking) ?? coverage(asking);
  },
});

/** Hospitals and dentists have more than one price, except for those who only do one thing. */
const WITH_ONE_PRICE = ['01', '02', '08', '12'];
const WITH_MANY: readonly KindName[] = ['hospital', 'cleaning'];

/** All kinds of care, and who provides them. */
export const care: readonly Topic[] = [
  // The price of a visit is part of other answers.
  ...kindNames
    .filter(kind => kind !== 'visit' && kind !== 'specialist')
    .map(kind => priced({ kind, ...kindOfCare(kind) })),
  ...procedures
    .filter(({ care }) => care !== 'visit')
    .map(({ name, care: kind, calls }) => priced({ name, kind, calls })),
  ...specialties
    .filter(({ category, care }) => WITH_ONE_PRICE.includes(category) && !WITH_MANY.includes(care))
    .map(({ name, care: kind, calls }) => priced({ name, kind, calls })),
  ...benefitsIn(healthCategories)
    .filter(({ name, kind }) => name !== kindOfCare(kind).name)
    .map(priced),
];
