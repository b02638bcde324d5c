import type { Contract } from '../../src/services/member/session';

const nameOf = (app?: string) => (app === 'pellar' ? 'Pellar' : 'Calvera Vaska');

/** The company whose plan it is, with the name that members know. */
export const brandOf = (contract?: Pick<Contract, 'app'>) => nameOf(contract?.app);

/** The company whose app uses these back ends. Texts speak in its name, even before somebody has signed in. */
export const company = nameOf(process.env.EXPO_PUBLIC_BRAND);

/** The company's name for what it offers in addition to the plan, such as gift cards. */
export const shortName = company === 'Pellar' ? 'Pellar' : 'Vaska';

/** The site with offers for gyms, glasses and food. */
export const discounts = `${shortName}365`;
export const discountsPage = `https://example.com/${discounts.toLowerCase()}`;
