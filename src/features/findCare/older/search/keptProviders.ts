import type { OlderProvider } from '@/services/older/providerSearch';
import { type ProviderSearchSetUp, providerOperations } from '@/services/older/providers';
import { makeSlice } from '@/slices/makeSlice';

interface Kept {
  data: readonly OlderProvider[];
}

/**
 * The providers that the member has saved since signing in. Available even if the back end doesn't return its own list.
 */
export const keptProviders = makeSlice(
  'providerList',
  { state: { data: [] as Kept['data'] }, calls: {} },
  {
    addProviderRequest: (provider: OlderProvider, { data }: Kept) => ({ data: [...data, provider] }),
    removeProviderRequest: (key: string, { data }: Kept) => {
      const place = data.findIndex(({ providerKey }) => providerKey === key);
      return { data: data.filter((_provider, index) => index !== place) };
    },
  },
);

/** The search's configuration from the last visit, so that suggestions work from the first letters of the next one. */
export const searchdata = makeSlice(
  'searchdata',
  {
    state: {},
    saves: ['data'],
    calls: {
      searchdata: {
        request: 'searchdataRequest',
        success: 'searchdataSuccess',
        failure: 'searchdataFailure',
        keys: ['fetching', 'data', 'error'],
        service: providerOperations.getConfig,
        gives: ({ data }): ProviderSearchSetUp => data?.data ?? {},
        fails: 'status',
      },
    },
  },
  {},
);
