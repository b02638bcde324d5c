import { networkOperations } from '@/services/member/networks';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';
import { getPrimaryUser } from './contracts';

export const networkCalls = {
  getNetworkCodes: {
    request: 'networkCodesRequest',
    success: 'networkCodesSuccess',
    failure: 'networkCodesFailure',
    keys: ['codesFetching', 'networkCodesSuccess', 'networkCodesError', 'networkCodesRequest'],
    service: networkOperations.getNetworkCodes,
    sends: (_request: { orvStatus: boolean }, root) => ({
      codeRequest: { cipid: getPrimaryUser(root)?.cipid },
    }),
    passes: 'ok+body',
    gives: 'response',
  },
} as const satisfies Record<string, Call>;

/** The networks that the member's plan covers. The home loads them long before a search for a doctor. */
export const networks = makeSlice('networks', { state: {}, calls: networkCalls }, {});
