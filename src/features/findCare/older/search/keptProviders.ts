import type { OlderProvider } from '@/services/older/providerSearch';
import { type ProviderSearchSetUp, providerOperations } from '@/services/older/providers';
import { makeSlice } from '@/slices/makeSlice';

interface Kept {
  data: readonly OlderProvider[];
}

/** Providers that the member has saved since they signed in: there also when the back end doesn't tell its own list. */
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

/** How the older search was set up last time, so that the first letters of the next visit find something. */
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
