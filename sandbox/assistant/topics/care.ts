import { procedures } from '../../care/procedures';
import { specialties } from '../../care/specialties';
import type { Words } from '../../members/claims/catalogue';
import { type KindName, kindNames, kindOfCare } from '../../members/kindsOfCare';
import { carePrice } from '../carePrice';
import type { Topic } from '../topic';
import { coverage } from './plan';

const priced = (name: Words, kind: KindName, calls: readonly string[]): Topic => ({
  asked: [name.en, name.es, ...calls].map(call => call.replaceAll(',', '')).join(', '),
  needs: 'cover',
  isCare: true,
  answer: asking => carePrice(name, kind, asking) ?? coverage(asking),
});

/** Places ask for more than one price. */
const WITH_ONE_PRICE = ['01', '02', '12'];

/** What is done for members, and by whom. */
export const care: readonly Topic[] = [
  // What a visit costs stands beside the price of the others.
  ...kindNames
    .filter(kind => kind !== 'visit' && kind !== 'specialist')
    .map(kind => priced(kindOfCare(kind).name, kind, kindOfCare(kind).calls)),
  ...procedures
    .filter(({ care }) => care !== 'visit')
    .map(({ name, care, calls }) => priced(name, care, calls)),
  ...specialties
    .filter(({ category, care }) => WITH_ONE_PRICE.includes(category) && care !== 'hospital')
    .map(({ name, care, calls }) => priced(name, care, calls)),
];
