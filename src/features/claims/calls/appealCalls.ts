/*
 * Describes the calls about appeals as data: the list and its further pages, details, downloads,
 * filter choices and submitting an appeal. Each entry ties the names of its actions to the state
 * keys they fill and, except for further pages, to the service that is asked.
 */
import { getAppeals } from '@/services/byRoute/claims';
import { type AppealFilter, type AppealRecord, appealOperations } from '@/services/member/appeals';
import type { Page } from '@/services/member/page';
import type { Call, StandardFailure } from '@/slices/call';
import { decidedFilterData } from './filterDisplayData';

/**
 * The order of `keys` matters: under way, answer, error and, in some entries, the request.
 * `getMoreAppeals` shares its success and failure actions and the last three keys with
 * `getAppeals`, so a change to these names must be made in both. Only its request and its first
 * key are its own, which keeps loading a further page apart from loading the list. It has no
 * service to infer types from, so `types` states them; the object itself is empty at run time.
 */
export const appealCalls = {
  getAppeals: {
    request: 'actionAppealsRequest',
    success: 'actionAppealsSuccess',
    failure: 'actionAppealsFailure',
    keys: ['appealsFetching', 'appealsSuccess', 'appealsError', 'appealsRequest'],
    service: getAppeals,
  },
  getMoreAppeals: {
    request: 'asyncAppealsRequest',
    success: 'actionAppealsSuccess',
    failure: 'actionAppealsFailure',
    keys: ['asyncAppealsFetching', 'appealsSuccess', 'appealsError', 'appealsRequest'],
    types: {} as { payload: AppealFilter; result: Page<AppealRecord>; failure: StandardFailure },
  },
  getAppealDetails: {
    request: 'actionAppealDetailsRequest',
    success: 'actionAppealDetailsSuccess',
    failure: 'actionAppealDetailsFailure',
    keys: ['appealDetailsFetching', 'appealDetailsSuccess', 'appealDetailsError', 'appealDetailsRequest'],
    service: appealOperations.getAppealDetails,
  },
  getAppealDownload: {
    request: 'actionAppealDownloadRequest',
    success: 'actionAppealDownloadSuccess',
    failure: 'actionAppealDownloadFailure',
    keys: ['appealDownloadFetching', 'appealDownloadSuccess', 'appealDownloadError'],
    service: appealOperations.getAppealDownload,
  },
  getAppealFilterDisplayData: {
    request: 'actionAppealFilterDisplayDataRequest',
    success: 'actionAppealFilterDisplayDataSuccess',
    failure: 'actionAppealFilterDisplayDataFailure',
    keys: [
      'filterAppealDisplayDataFetching',
      'filterAppealDisplayDataSuccess',
      'filterAppealDisplayDataFailure',
      'filterAppealDisplayDataRequest',
    ],
    service: appealOperations.getAppealFilterDisplayData,
    gives: decidedFilterData,
  },
  getSubmitAppeal: {
    request: 'actionSubmitAppealRequest',
    success: 'actionSubmitAppealSuccess',
    failure: 'actionSubmitAppealFailure',
    keys: ['submitAppealFetching', 'submitAppealSuccess', 'submitAppealFailure'],
    service: appealOperations.getSubmitAppeal,
    writes: 'adds',
  },
} as const satisfies Record<string, Call>;
