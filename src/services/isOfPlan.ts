import { BACK_ENDS, urlConfig } from './urlConfig';

const hostOf = (address: string) => new URL(address, urlConfig.baseUrl).host;

/** The plan's back ends and its places on the web. */
const HOSTS = new Set(
  [...Object.values(BACK_ENDS).map(({ address }) => address), urlConfig.publicSiteURL].map(hostOf),
);

/** Whether the plan itself serves what stands at this address. What needs no server is in the text already. */
export function isOfPlan(address = '') {
  try {
    return address.startsWith('data:image/') || HOSTS.has(hostOf(address));
  } catch {
    return false;
  }
}
