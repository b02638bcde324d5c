import { brandOf, company } from '../members/brandOf';
import { members } from '../members/members';
import type { Plan } from '../members/plans';
import { pick } from '../table';
import type { Specialty } from './specialties';

/** The plan pays in these: HMO members go to the first, all others to both; dental care has its own. */
export const networks = { hmo: 'KXH1', ppo: 'KXH2', dental: 'DC' };

export const networkNames: Readonly<Record<string, string>> = {
  [networks.hmo]: 'Calvera Care Network',
  [networks.ppo]: 'Calvera Open Network',
  [networks.dental]: 'Calvera Dental Network',
};

/** The networks whose providers a plan pays, dentists last. */
export function networksFor({ flags, contract }: Plan): string[] {
  if (contract.planInclude === 'Dental') return [networks.dental];
  return flags.isHMO ? [networks.hmo, networks.dental] : [networks.hmo, networks.ppo, networks.dental];
}

/** The plan's own network, as its members know it. */
const ownNetwork = ({ flags, contract }: Plan) => {
  if (contract.planInclude === 'Dental') return networks.dental;
  return flags.isHMO ? networks.hmo : networks.ppo;
};

/** Which of the company's plans a provider takes, by the networks that they belong to. */
export const plansOf = (codes: readonly string[]) => [
  ...new Set(
    members
      .flatMap(({ plans }) => plans)
      .filter(({ contract }) => brandOf(contract) === company)
      .filter(plan => plan.flags.isActive && codes.includes(ownNetwork(plan)))
      .map(({ contract }) => contract.planName ?? ''),
  ),
];

/** Every seventh provider takes PPO members only, every thirteenth nobody's plan. */
export function networksAt(index: number, { category }: Specialty): readonly string[] {
  if (index % 13 === 12) return [];
  if (category === '08') return [networks.dental];
  return index % 7 === 6 ? [networks.ppo] : [networks.hmo, networks.ppo];
}

const LEVELS = [1, 0.85, 1.1, 0.92, 1.25, 0.78, 1.04, 1.4, 0.96, 1.15];

/** Every eleventh doesn't say what they ask for. */
export const pricesAt = (index: number) => (index % 11 === 10 ? undefined : pick(LEVELS, index * 3));
