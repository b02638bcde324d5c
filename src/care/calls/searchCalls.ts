import { networkCalls } from '@/member/plan/networks';
import type { VirtualHealthRequest } from '@/services/member/careTeamRecords';
import { eventOperations } from '@/services/member/events';
import { featureInitOperations } from '@/services/member/featureInit';
import { findCareOperations } from '@/services/member/findCare';
import type { FindCareInit } from '@/services/member/findCareStart';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { activeDoctorOf } from './activeDoctor';
import { explained, isNoEcho } from './answers';

const actionUpdateVirtualHealthRequest = creatorOf<VirtualHealthRequest>(
  'ACTION_UPDATE_VIRTUAL_HEALTH_REQUEST',
);

/** Calls for the first page of finding care, and for searching providers with their costs. */
export const searchCalls = {
  getFindCareInit: {
    request: 'actionFindCareInitRequest',
    success: 'actionFindCareInitSuccess',
    failure: 'actionFindCareInitError',
    keys: ['findCareInitFetching', 'findCareInitSuccess', 'findCareInitError', 'findCareInitRequest'],
    service: featureInitOperations.getFeatureInit,
    sends: (_request: { isASOMPPGroupFlag?: boolean; isVirtualVisit?: boolean }) => ({
      classRoute: '/pss/providers/lookup',
    }),
    gives: ({ data }): FindCareInit | null => (data as FindCareInit) ?? null,
    after: (init: FindCareInit | null, { isVirtualVisit } = {}) =>
      isVirtualVisit ? [actionUpdateVirtualHealthRequest(activeDoctorOf(init))] : [],
  },
  ...networkCalls,
  getFindCareProvidersList: {
    request: 'actionFindCareRequest',
    success: 'actionFindCareSuccess',
    failure: 'actionFindCareFailure',
    keys: ['findCareFetching', 'findCareSuccess', 'findCareError', 'findCareRequest'],
    service: findCareOperations.getFindCareProvidersList,
    fails: explained,
  },
  /** For the older lists, which grow: the current rows stay visible while more are loading. */
  getMoreProviders: {
    request: 'asyncFindCareRequest',
    success: 'actionFindCareSuccess',
    failure: 'actionFindCareFailure',
    keys: ['asyncFindCareFetching', 'findCareSuccess', 'findCareError', 'findCareRequest'],
    service: findCareOperations.getFindCareProvidersList,
    fails: explained,
  },
  getEpsFindCareProvidersList: {
    request: 'actionEpsFindCareRequest',
    success: 'actionFindCareSuccess',
    failure: 'actionFindCareFailure',
    keys: ['findCareFetching', 'findCareSuccess', 'findCareError', 'actionEpsFindCareRequest'],
    service: findCareOperations.getEpsFindCareProvidersList,
    fails: explained,
  },
  getOosFindCareRequest: {
    request: 'actionOOSFindCareRequest',
    success: 'actionOOSFindCareSuccess',
    failure: 'actionOOSFindCareFailure',
    keys: ['oosFindCareFetching', 'oosFindCareSuccess', 'oosFindCareError', 'oosFindCareRequest'],
    service: findCareOperations.getOosFindCareRequest,
    passes: isNoEcho,
  },
  /** Runs once for each visible provider. The slice adds each cost to its provider. */
  getOosFinalCostRequest: {
    request: 'actionOOSFinalCostRequest',
    success: 'actionOOSFinalCostSuccess',
    failure: 'actionOOSFinalCostFailure',
    keys: [null, null, null],
    service: findCareOperations.getOosFinalCostRequest,
    sideBySide: true,
    passes: isNoEcho,
  },
  getCostLoader: {
    request: 'actionCostLoaderRequest',
    success: 'actionCostLoaderResponseSuccess',
    failure: 'actionCostLoaderResponseFailure',
    keys: ['costLoaderFetching', 'costLoaderSuccess', 'costLoaderError', 'actionCostLoaderRequest'],
    service: findCareOperations.getCostLoader,
    passes: 'ok+body',
    fails: explained,
  },
  postEvent: {
    request: 'postEventRequest',
    success: 'postEventSuccess',
    failure: 'postEventFailure',
    keys: [null, null, null],
    service: eventOperations.postFindCareMEDC,
    sideBySide: true,
  },
} as const satisfies Record<string, Call>;
