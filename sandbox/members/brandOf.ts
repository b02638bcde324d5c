import type { Contract } from '../../src/services/member/session';

const nameOf = (app?: string) => (app === 'pellar' ? 'Pellar' : 'Calvera Vaska');

/** The company whose plan it is, by the name that members know. */
export const brandOf = (contract?: Pick<Contract, 'app'>) => nameOf(contract?.app);

/** The company whose app these back ends serve. Their texts speak in its name, also to somebody who hasn't signed in. */
export const company = nameOf(process.env.EXPO_PUBLIC_BRAND);

/** How the company names what it offers besides the plan, such as its gift cards. */
export const shortName = company === 'Pellar' ? 'Pellar' : 'Vaska';

/** Where members find offers for gyms, glasses and food. */
export const discounts = `${shortName}365`;
export const discountsPage = `https://example.com/${discounts.toLowerCase()}`;
