import type { Contract } from '../../src/services/member/session';

/** The company whose plan it is, by the name that members know. */
export const brandOf = (contract?: Pick<Contract, 'app'>) =>
  contract?.app === 'pellar' ? 'Pellar' : 'Calvera Vaska';
