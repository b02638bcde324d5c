import { FindCareHost } from './FindCareHost';

interface ProviderDetailsParams {
  providerKey?: string;
  /** Identifies the office. */
  providerAddressKey?: string | number;
  providerId?: string;
}

/** A single provider, for pages that know which one. */
export default function ProviderDetailsContainer(params: ProviderDetailsParams) {
  return <FindCareHost layout="frog" screen="providerDetails" {...params} />;
}
