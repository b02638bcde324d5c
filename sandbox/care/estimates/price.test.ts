/** @jest-environment node */
import { members } from '../../members/members';
import { payerOf } from '../costs/limits';
import { providers } from '../providers';
import { carePaths } from './carePaths';
import { priceOf } from './price';

// Covers the case where shareOf has no price for a procedure, but the limit is already used up:
// the answer is then 0, not unknown.
test('once an estimate reaches the year’s limit, a part without a price adds nothing', () => {
  const [plan] = members.find(({ userId }) => userId === 'lou')?.plans ?? [];
  const path = carePaths.find(({ name }) => name.en === 'Knee replacement');
  if (!plan || !path) throw new Error('Nobody has a new knee');
  const last = path.services.at(-1);
  // Sorted as a copy, because sort would reorder the list that other code shares. High prices come
  // first, so that the limit is reached before the last service.
  const dearest = [...providers].sort((one, other) => (other.priceLevel ?? 0) - (one.priceLevel ?? 0));
  const chosen = path.services.map(service => {
    // The last service gets a provider without a price level, all others get one with a price
    // level.
    const found = dearest.find(
      ({ priceLevel, specialties, networks }) =>
        (priceLevel === undefined) === (service === last) &&
        networks.includes('KXH1') &&
        specialties.some(specialty => service.by.includes(specialty)),
    );
    return [service.claimNumber, { key: found?.key ?? '', office: '' }];
  });
  const estimate = { name: 'A', setNo: 1, chosen: Object.fromEntries(chosen) };
  const { inNetworkMemberOutOfPocket: limit, procedureEstimates = [] } = priceOf({
    payer: payerOf(plan, '01'),
    path,
    estimate,
    language: 'en',
  });
  // Shows that the limit really was reached, without which the next check would prove little.
  expect(limit?.secondBar).toBe(limit?.max);
  expect(procedureEstimates.at(-1)?.estimatedCost).toBe(0);
});
