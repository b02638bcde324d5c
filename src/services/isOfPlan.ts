import { BACK_ENDS, urlConfig } from './urlConfig';

const hostOf = (address: string) => new URL(address, urlConfig.baseUrl).host;

/** The hosts of the plan's back ends and of its website. */
const HOSTS = new Set(
  [...Object.values(BACK_ENDS).map(({ address }) => address), urlConfig.publicSiteURL].map(hostOf),
);

/** Whether the plan itself serves this address. An inline image needs no server at all. */
export function isOfPlan(address = '') {
  try {
    return address.startsWith('data:image/') || HOSTS.has(hostOf(address));
  } catch {
    return false;
  }
}
