import type { ProviderEntry } from '@/services/member/providerRecords';
import { sessionOperations } from '@/services/member/session';
import { makeSlice } from '@/slices/makeSlice';

interface Kept {
  data: readonly ProviderEntry[];
}

/** Providers that the member keeps on this device, until they sign out. */
export const keptProviders = makeSlice(
  'providerList',
  { state: { data: [] as Kept['data'] }, calls: {} },
  {
    addProviderRequest: (provider: ProviderEntry, { data }: Kept) => ({ data: [...data, provider] }),
    removeProviderRequest: (key: string, { data }: Kept) => {
      const place = data.findIndex(({ providerKey }) => providerKey === key);
      return { data: data.filter((_provider, index) => index !== place) };
    },
  },
);

/** The set-up of the search, as the member's configuration tells it. */
export const searchdata = makeSlice(
  'searchdata',
  {
    state: {},
    calls: {
      searchdata: {
        request: 'searchdataRequest',
        success: 'searchdataSuccess',
        failure: 'searchdataFailure',
        keys: ['fetching', 'data', 'error'],
        service: sessionOperations.getConfig,
        gives: 'innerData',
        fails: 'status',
      },
    },
  },
  {},
);
