import { FindCareHost } from './FindCareHost';

interface ProviderDetailsParams {
  providerKey?: string;
  /** Which of their offices. */
  providerAddressKey?: string | number;
  providerId?: string;
}

/** One provider, for pages that know whom the member means. */
export default function ProviderDetailsContainer(params: ProviderDetailsParams) {
  return <FindCareHost layout="frog" screen="providerDetails" {...params} />;
}
