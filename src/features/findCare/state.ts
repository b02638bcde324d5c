import { getPrimaryUser } from '@/member/contracts';
import { networkOperations } from '@/services/member/networks';
import { makeSlice } from '@/slices/makeSlice';

/** The search for doctors and other places of care. */
export const myCareTeam = makeSlice(
  'myCareTeam',
  {
    state: {},
    calls: {
      getNetworkCodes: {
        request: 'networkCodesRequest',
        success: 'networkCodesSuccess',
        failure: 'networkCodesFailure',
        keys: [null, 'networkCodesSuccess', null],
        service: networkOperations.getNetworkCodes,
        sends: (_request: { orvStatus: boolean }, root) => ({
          codeRequest: { cipid: getPrimaryUser(root)?.cipid },
        }),
        gives: 'response',
      },
    },
  },
  {},
);
