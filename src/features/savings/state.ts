/*
 * Lists the requests about savings and builds the slice that runs on them. Each entry ties three
 * action names to the state keys, the service that is called and the check its answer must pass.
 * The table goes to makeSlice whole, so an entry added here becomes part of the slice without
 * further wiring.
 */
import { savingsOperations } from '@/services/member/savings';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';

/**
 * The hsa call uses unprefixed keys such as data, so no other call may claim those. The slice's
 * saves list repeats the second key of each entry and must change with it.
 */
export const savingsCalls = {
  hsa: {
    request: 'hsaRequest',
    success: 'hsaSuccess',
    failure: 'hsaFailure',
    keys: ['fetching', 'data', 'error', 'financialProduct'],
    service: savingsOperations.getHsa,
    passes: 'body status 200',
    gives: 'innerData',
  },
  memberBalance: {
    request: 'memberBalanceRequest',
    success: 'memberBalanceSuccess',
    failure: 'memberBalanceFailure',
    keys: ['memberBalanceFetching', 'memberBalanceData', 'memberBalanceFailure', 'memberBalanceRequest'],
    service: savingsOperations.getMemberBalance,
    passes: 'ok+body',
  },
  fsaInit: {
    request: 'fsaInitRequest',
    success: 'fsaInitSuccess',
    failure: 'fsaInitFailure',
    keys: ['fsaInitFetching', 'fsaInitData', 'fsaInitFailure', 'fsaInitRequest'],
    service: savingsOperations.geFsaInit,
    passes: 'ok+body',
  },
  medicalLossRatiosRequest: {
    request: 'medicalLossRatiosRequest',
    success: 'medicalLossRatiosSuccess',
    failure: 'medicalLossRatiosFailure',
    keys: [
      'medicalLossRatiosFetching',
      'medicalLossRatiosData',
      'medicalLossRatiosError',
      'medicalLossRatiosRequest',
    ],
    service: savingsOperations.getMedicalLossRatios,
    passes: 'ok+body',
  },
} as const satisfies Record<string, Call>;

/** Members' health savings, and the premium rebates from their plan. */
export const hsa = makeSlice(
  'hsa',
  {
    state: {},
    calls: savingsCalls,
    saves: ['data', 'memberBalanceData', 'fsaInitData', 'medicalLossRatiosData'],
  },
  {},
);
