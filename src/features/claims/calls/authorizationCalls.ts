/*
 * Describes the calls about authorizations as data: the list with its further pages, a separate
 * call for authorizations with keys of its own, downloads and the filter choices. The list's
 * service comes from the services chosen by route, the others directly from the authorization
 * operations. No entry here is marked as writing.
 */
import { getAuthorizationsList } from '@/services/byRoute/claims';
import {
  type AuthorizationFilter,
  type AuthorizationRecord,
  authorizationOperations,
} from '@/services/member/authorizations';
import type { Page } from '@/services/member/page';
import type { Call, StandardFailure } from '@/slices/call';
import { decidedFilterData } from './filterDisplayData';

/**
 * `as const` keeps the names as literal types, and `satisfies` checks each entry against `Call`
 * without widening them. `getMoreAuthorizations` ends in the same actions and keys as
 * `getAuthorizationsList`, so its answer arrives where the list's does. Only
 * `authorizationsListFetching` and `asyncAuthorizationsFetching` tell which of the two is under
 * way.
 */
export const authorizationCalls = {
  getAuthorizationsList: {
    request: 'actionAuthorizationsListRequest',
    success: 'actionAuthorizationsListSuccess',
    failure: 'actionAuthorizationsListFailure',
    keys: [
      'authorizationsListFetching',
      'authorizationsListSuccess',
      'authorizationsListError',
      'authorizationsListRequest',
    ],
    service: getAuthorizationsList,
  },
  getMoreAuthorizations: {
    request: 'asyncAuthorizationsListRequest',
    success: 'actionAuthorizationsListSuccess',
    failure: 'actionAuthorizationsListFailure',
    keys: [
      'asyncAuthorizationsFetching',
      'authorizationsListSuccess',
      'authorizationsListError',
      'authorizationsListRequest',
    ],
    types: {} as {
      /**
       * The same filter type serves further pages. These three types exist for the compiler alone,
       * as this entry has no service that would supply them.
       */
      payload: AuthorizationFilter;
      result: Page<AuthorizationRecord>;
      failure: StandardFailure;
    },
  },
  getAuthorizations: {
    request: 'actionAuthorizationsRequest',
    success: 'actionAuthorizationsSuccess',
    failure: 'actionAuthorizationsFailure',
    keys: ['authorizationsFetching', 'authorizationsSuccess', 'authorizationsError', 'authorizationsRequest'],
    service: authorizationOperations.getAuthorizations,
  },
  getAuthorizationsDownload: {
    request: 'actionAuthorizationsDownloadRequest',
    success: 'actionAuthorizationsDownloadSuccess',
    failure: 'actionAuthorizationsDownloadFailure',
    keys: ['authorizationsDownloadFetching', 'authorizationsDownloadSuccess', 'authorizationsDownloadError'],
    service: authorizationOperations.getAuthorizationsDownload,
  },
  getAuthorizationsFilterDisplayData: {
    request: 'actionAuthorizationsFilterDisplayDataRequest',
    success: 'actionAuthorizationsFilterDisplayDataSuccess',
    failure: 'actionAuthorizationsFilterDisplayDataFailure',
    keys: [
      'filterAuthorizationsDisplayDataFetching',
      'filterAuthorizationsDisplayDataSuccess',
      'filterAuthorizationsDisplayDataFailure',
      'filterAuthorizationsDisplayDataRequest',
    ],
    service: authorizationOperations.getAuthorizationsFilterDisplayData,
    gives: decidedFilterData,
  },
} as const satisfies Record<string, Call>;
