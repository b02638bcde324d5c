import { type CostDetails, type CostRequest, costOperations } from '@/services/member/costs';
import { procedureOperations } from '@/services/member/providers';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { isNoEcho } from './answers';

const actionStorePrevCostDetails = creatorOf<undefined>('ACTION_STORE_PREV_COST_DETAILS');

/** Calls for the cost of a visit or procedure at one provider, and for the procedures to choose from. */
export const costCalls = {
  getCostCodes: {
    request: 'costCodesRequest',
    success: 'costCodesSuccess',
    failure: 'costCodesFailure',
    keys: ['costCodesFetching', 'costCodesSuccess', 'costCodesError', 'costCodesRequest'],
    service: costOperations.getCostCodes,
    passes: 'ok+body',
  },
  getProviderCostDetails: {
    request: 'providerCostDetailsRequest',
    success: 'providerCostDetailsSuccess',
    failure: 'providerCostDetailsFailure',
    keys: [
      'providerCostDetailsFetching',
      'providerCostDetailsSuccess',
      'providerCostDetailsError',
      'providerCostDetailsRequest',
    ],
    service: costOperations.getProviderCostDetails,
    passes: 'ok+body',
  },
  postCostDetails: {
    request: 'postCostDetailsRequest',
    success: 'postCostDetailsSuccess',
    failure: 'postCostDetailsFailure',
    keys: [
      'postCostDetailsFetching',
      'postCostDetailsSuccess',
      'postCostDetailsError',
      'postCostDetailsRequest',
    ],
    service: costOperations.postCostDetails,
    passes: 'ok+body',
    gives: ({ data }, { selectedProcedure }: CostRequest): CostDetails => ({ ...data, selectedProcedure }),
    // Keeps the current costs, so that the member can go back to that procedure.
    before: (_answer, { providerToProcedure }: CostRequest) =>
      providerToProcedure ? [actionStorePrevCostDetails()] : [],
  },
  postOonCostDetails: {
    request: 'postOonCostDetailsRequest',
    success: 'postOonCostDetailsSuccess',
    failure: 'postOonCostDetailsFailure',
    keys: [
      'postOonCostDetailsFetching',
      'postOonCostDetailsSuccess',
      'postOonCostDetailsError',
      'postOonCostDetailsRequest',
    ],
    service: costOperations.postOonCostDetails,
    passes: 'ok+body',
  },
  getProviderProcCategoriesRequest: {
    request: 'getProviderProcCategoriesRequest',
    success: 'getProviderProcCategoriesSuccess',
    failure: 'getProviderProcCategoriesFailure',
    keys: [
      'providerProcCategoriesFetching',
      'providerProcCategoriesSuccess',
      'providerProcCategoriesError',
      'getProviderProcCategoriesRequest',
    ],
    service: procedureOperations.getProviderProcCategoriesRequest,
    passes: isNoEcho,
  },
  getProviderProcSubCategoriesRequest: {
    request: 'getProviderProcSubCategoriesRequest',
    success: 'getProviderProcSubCategoriesSuccess',
    failure: 'getProviderProcSubCategoriesFailure',
    keys: [
      'providerProcSubCategoriesFetching',
      'providerProcSubCategoriesSuccess',
      'providerProcSubCategoriesError',
      'getProviderProcSubCategoriesRequest',
    ],
    service: procedureOperations.getProviderProcSubCategoriesRequest,
    passes: isNoEcho,
  },
  getProviderProcCodesRequest: {
    request: 'getProviderProcCodesRequest',
    success: 'getProviderProcCodesSuccess',
    failure: 'getProviderProcCodesFailure',
    keys: [
      'providerProcCodesFetching',
      'providerProcCodesSuccess',
      'providerProcCodesError',
      'getProviderProcCodesRequest',
    ],
    service: procedureOperations.getProviderProcCodesRequest,
    passes: isNoEcho,
  },
  getCategoriesRequest: {
    request: 'getCategoriesRequest',
    success: 'getCategoriesSuccess',
    failure: 'getCategoriesFailure',
    keys: ['categoriesFetching', 'categoriesSuccess', 'categoriesError', 'getCategoriesRequest'],
    service: procedureOperations.getCategoriesRequest,
    passes: isNoEcho,
  },
  getSubCategoriesRequest: {
    request: 'getSubCategoriesRequest',
    success: 'getSubCategoriesSuccess',
    failure: 'getSubCategoriesFailure',
    keys: ['subCategoriesFetching', 'subCategoriesSuccess', 'subCategoriesError', 'getSubCategoriesRequest'],
    service: procedureOperations.getSubCategoriesRequest,
    passes: isNoEcho,
  },
  getProcedureCodesRequest: {
    request: 'getProcedureCodesRequest',
    success: 'getProcedureCodesSuccess',
    failure: 'getProcedureCodesFailure',
    keys: [
      'procedureCodesFetching',
      'procedureCodesSuccess',
      'procedureCodesError',
      'getProcedureCodesRequest',
    ],
    service: procedureOperations.getProcedureCodesRequest,
    passes: isNoEcho,
  },
} as const satisfies Record<string, Call>;
