import { brandOf, company } from '../members/brandOf';
import { members } from '../members/members';
import type { Plan } from '../members/plans';
import { pick } from '../table';
import type { Specialty } from './specialties';

/** HMO members only use the first, all others use both. Dental care has its own. */
export const networks = { hmo: 'KXH1', ppo: 'KXH2', dental: 'DC' };

export const networkNames: Readonly<Record<string, string>> = {
  [networks.hmo]: 'Calvera Care Network',
  [networks.ppo]: 'Calvera Open Network',
  [networks.dental]: 'Calvera Dental Network',
};

/** The networks that a plan covers, with that of dentists last. */
export function networksFor({ flags, contract }: Plan): string[] {
  if (contract.planInclude === 'Dental') return [networks.dental];
  return flags.isHMO ? [networks.hmo, networks.dental] : [networks.hmo, networks.ppo, networks.dental];
}

/** The network that members know as their plan's own. */
const ownNetwork = ({ flags, contract }: Plan) => {
  if (contract.planInclude === 'Dental') return networks.dental;
  return flags.isHMO ? networks.hmo : networks.ppo;
};

/** The company's plans that a provider accepts, by the provider's networks. */
export const plansOf = (codes: readonly string[]) => [
  ...new Set(
    members
      .flatMap(({ plans }) => plans)
      .filter(({ contract }) => brandOf(contract) === company)
      .filter(plan => plan.flags.isActive && codes.includes(ownNetwork(plan)))
      .map(({ contract }) => contract.planName ?? ''),
  ),
];

/** Every seventh provider only accepts PPO members, every thirteenth doesn't accept any plan. */
export function networksAt(index: number, { category }: Specialty): readonly string[] {
  if (index % 13 === 12) return [];
  if (category === '08') return [networks.dental];
  return index % 7 === 6 ? [networks.ppo] : [networks.hmo, networks.ppo];
}

const LEVELS = [1, 0.85, 1.1, 0.92, 1.25, 0.78, 1.04, 1.4, 0.96, 1.15];

/** Every eleventh provider's prices are unknown. */
export const pricesAt = (index: number) => (index % 11 === 10 ? undefined : pick(LEVELS, index * 3));
