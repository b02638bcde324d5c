/*
 * Describes each call of the care team as data: the actions that start and end it, the state keys
 * that hold its progress and outcome, and the service operation behind it. Calls that change
 * something share the settings in `write`, whose `passes` decides if an answer counts as success,
 * and they name in `after` the requests that fetch fresh data. Entries that need a stricter check
 * or another kind of write override these settings, which works only because their own lines stand
 * below the spread.
 */
import { accountOperations } from '@/services/member/account';
import { careTeamOperations } from '@/services/member/careTeam';
import type {
  CareTeamInitResponse,
  CareTeamOutcome,
  CareTeamRequest,
  NewFavoriteProvider,
  PlanKind,
  RemovedFavoriteProvider,
} from '@/services/member/careTeamRecords';
import { featureInitOperations } from '@/services/member/featureInit';
import type { ProviderDetailsRequest } from '@/services/member/providers';
import type { ServiceResponse } from '@/services/response';
import { creatorOf } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { explained, reasonOf } from './answers';
import { isSuccess } from './isSuccess';

/**
 * The same request that `getMyCareTeam` lists below. It is built from its type, so the `after`
 * functions can ask for a reload without importing the slice.
 */
const actionCareTeamRequest = creatorOf<CareTeamRequest>('ACTION_CARE_TEAM_REQUEST');
/**
 * No entry in this table answers this request. It is sent only to refresh the provider's own page.
 */
const actionGetProviderDetailsRequest = creatorOf<ProviderDetailsRequest>(
  'ACTION_GET_PROVIDER_DETAILS_REQUEST',
);

/** Every page of the care team tells delegates if they have no right to this data. */
const read = { delegates: 'reported', reports: 'An error has occurred', fails: explained } as const;

/** A successful response can still say that nothing was changed. */
const write = {
  ...read,
  writes: 'sets',
  // An answer without any reason code passes as long as the response itself is ok, but a code that
  // is present must mean success. `reasonOf` looks at the nested code first, so an outer code
  // counts only where the nested one is null or absent. `addHMO` and `addPPO` replace this check,
  // because silence isn't enough there.
  passes: ({ ok, data }: ServiceResponse<CareTeamOutcome>) => {
    const reason = reasonOf(data);
    return ok && (reason === undefined || reason === null || isSuccess(reason));
  },
} as const;

/**
 * The part of a write's request that the reload needs. Other fields of the request are ignored.
 */
interface Changed {
  partyId?: string | null;
  plan?: PlanKind | null;
}

/** Only an explicit success counts, because the member is told that they have a new physician. */
const confirms = ({ ok, data }: ServiceResponse<CareTeamOutcome>) => ok && isSuccess(reasonOf(data));

/**
 * The defaults turn a missing field into null, so the reload always carries both keys. A request
 * with only a plan, for example, asks for that plan with a partyId of null.
 */
const teamOf = ({ partyId = null, plan = null }: Changed) => actionCareTeamRequest({ partyId, plan });

/**
 * Reloads whatever the answer holds, even if it is empty. The people and plan come from the
 * request that was sent, not from the answer.
 */
const reloadTeam = (_answer: unknown, request: Changed) => [teamOf(request)];
/**
 * Unlike `reloadTeam`, it asks for nothing if the answer is empty.
 */
const reloadChanged = (answer: unknown, request: Changed) => (answer ? [teamOf(request)] : []);

/** Also reloads the provider's own page if the change was made there, so that it is up to date. */
function reloadProvider(answer: unknown, request: NewFavoriteProvider | RemovedFavoriteProvider) {
  // An empty answer triggers no reload at all, neither of the team nor of the provider's page.
  if (!answer) return [];
  const { comingFrom, providerDetailsRequest, plan, applicationId, networkList, language } = request;
  if (comingFrom !== 'ProviderDetailsPage') return [teamOf(request)];
  // Rebuilds the request of the provider's page from what the write carried along. Absent values
  // become null, and the language falls back to EN. The addressKey uses ?? where the others use
  // ||, so a key of 0 or an empty text is kept as it is, while an empty providerKey becomes null.
  const details = {
    applicationId: applicationId || null,
    planCode: plan || null,
    networkList: networkList || null,
    providerKey: providerDetailsRequest?.providerKey || null,
    addressKey: providerDetailsRequest?.addressKey ?? null,
    language: language || 'EN',
  };
  // From the provider's page two requests follow, first its details and then the team. From
  // anywhere else only the team is fetched.
  return [actionGetProviderDetailsRequest(details), teamOf(request)];
}

/** Calls for the member's doctors, and for the people who may see or change the member's data. */
export const careTeamCalls = {
  getCareTeamInit: {
    request: 'actionCareTeamInitRequest',
    success: 'actionCareTeamInitSuccess',
    failure: 'actionCareTeamInitError',
    keys: ['careTeamInitFetching', 'careTeamInitSuccess', 'careTeamInitError', 'careTeamInitRequest'],
    service: featureInitOperations.getFeatureInit,
    // Whatever payload the page dispatches is ignored. The service gets this fixed route, which
    // tells it that the care team's start data is wanted.
    sends: (_nothing?: object) => ({ classRoute: '/mycareteam/careTeams' }),
    // The cast only informs the compiler and checks nothing at run time. A missing body becomes
    // null, which the setter for `actionCareTeamInitSuccess` accepts: it then leaves the chosen
    // person unchanged.
    gives: ({ data }): CareTeamInitResponse | null => (data as CareTeamInitResponse) ?? null,
    ...read,
  },
  getMyCareTeam: {
    request: 'actionCareTeamRequest',
    success: 'actionCareTeamSuccess',
    failure: 'actionCareTeamFailure',
    keys: ['careTeamFetching', 'careTeamSuccess', 'careTeamError', 'careTeamRequest'],
    service: careTeamOperations.getMyCareTeam,
    ...read,
  },
  getFriendsAndFamily: {
    request: 'friendsAndFamilyRequest',
    success: 'friendsAndFamilySuccess',
    failure: 'friendsAndFamilyFailure',
    keys: [
      'friendsAndFamilyFetching',
      'friendsAndFamilySuccess',
      'friendsAndFamilyError',
      'friendsAndFamilyRequest',
    ],
    service: careTeamOperations.getFriendsAndFamily,
    ...read,
  },
  getEmergencyContacts: {
    request: 'emergencyContactsRequest',
    success: 'emergencyContactsSuccess',
    failure: 'emergencyContactsFailure',
    keys: [
      'emergencyContactsFetching',
      'emergencyContactsSuccess',
      'emergencyContactsError',
      'emergencyContactsRequest',
    ],
    service: accountOperations.getMyAccount,
    ...read,
  },
  getCareTeamAgeInContent: {
    request: 'getCareTeamAgeInContentRequest',
    success: 'getCareTeamAgeInContentSuccess',
    failure: 'getCareTeamAgeInContentFailure',
    keys: [
      'careTeamAgeInContentFetching',
      'CareTeamAgeInContentSuccess',
      'careTeamAgeInContentError',
      'CareTeamAgeInContentRequest',
    ],
    service: careTeamOperations.getCareTeamAgeInContent,
  },
  careTeamUpdateVirtualHealthRequest: {
    request: 'actionUpdateVirtualHealthRequest',
    success: 'actionCareTeamUpdateVirtualHealthSuccess',
    failure: 'actionCareTeamUpdateVirtualHealthError',
    keys: ['virtualHealthFetching', 'virtualHealthSuccess', 'virtualHealthError', 'virtualHealthRequest'],
    service: careTeamOperations.careTeamUpdateVirtualHealthRequest,
    gives: 'innerData',
    ...read,
  },
  addHMO: {
    request: 'actionAddHMORequest',
    success: 'actionAddHMOSuccess',
    failure: 'actionAddHMOFailure',
    keys: ['AddHMOFetching', 'AddHMOSuccess', 'AddHMOError'],
    service: careTeamOperations.addHMO,
    ...write,
    // Plans with a chosen doctor have a success code of their own.
    passes: response => confirms(response) || (response.ok && reasonOf(response.data) === 'ENB000'),
    after: reloadTeam,
  },
  addPPO: {
    request: 'actionAddPPORequest',
    success: 'actionAddPPOSuccess',
    failure: 'actionAddPPOFailure',
    keys: ['AddPPOFetching', 'AddPPOSuccess', 'AddPPOError'],
    service: careTeamOperations.addPPO,
    ...write,
    passes: confirms,
    after: reloadTeam,
  },
  deletePPO: {
    request: 'actionDeletePPORequest',
    success: 'actionDeletePPOSuccess',
    failure: 'actionDeletePPOFailure',
    keys: ['DeletePPOFetching', 'DeletePPOSuccess', 'DeletePPOError'],
    service: careTeamOperations.deletePPO,
    ...write,
    after: reloadTeam,
  },
  getFavoriteProviderUpdate: {
    request: 'changeUpdateFavoriteProviderRequest',
    success: 'changeUpdateFavoriteProviderSuccess',
    failure: 'changeUpdateFavoriteProviderFailure',
    keys: ['updateFavoriteProviderFetching', 'updateFavoriteProviderSuccess', 'updateFavoriteProviderError'],
    service: careTeamOperations.getFavoriteProviderUpdate,
    ...write,
    after: reloadProvider,
  },
  deleteFavoriteProvider: {
    request: 'deleteFavoriteProviderRequest',
    success: 'deleteFavoriteProviderSuccess',
    failure: 'deleteFavoriteProviderFailure',
    keys: ['deleteFavoriteProviderFetching', 'deleteFavoriteProviderSuccess', 'deleteFavoriteProviderError'],
    service: careTeamOperations.deleteFavoriteProvider,
    ...write,
    after: reloadProvider,
  },
  getMyCareTeamUpdate: {
    request: 'changeUpdateCareTeamRequest',
    success: 'changeUpdateCareTeamSuccess',
    failure: 'changeUpdateCareTeamFailure',
    keys: ['updateCareTeamFetching', 'updateCareTeamSuccess', 'updateCareTeamError'],
    service: careTeamOperations.putMyCareTeamUpdate,
    ...write,
    writes: 'adds',
    shownBy: 'friendsAndFamilySuccess',
    after: reloadChanged,
  },
  updateCareTeam: {
    request: 'careTeamUpdateRequest',
    success: 'careTeamUpdateSuccess',
    failure: 'careTeamUpdateFailure',
    keys: ['careTeamUpdateFetching', 'careTeamUpdateSuccess', 'careTeamUpdateError'],
    service: careTeamOperations.updateCareTeam,
    ...write,
    after: reloadChanged,
  },
  deleteMyCareProfile: {
    request: 'deleteCareTeamRequest',
    success: 'deleteCareTeamSuccess',
    failure: 'deleteCareTeamFailure',
    keys: ['deleteCareProfileFetching', 'deleteCareProfileSuccess', 'deleteCareProfileError'],
    service: careTeamOperations.deleteMyCareProfile,
    ...write,
    after: reloadChanged,
  },
  careTeamReSendInvite: {
    request: 'careTeamReSendInviteRequest',
    success: 'careTeamReSendInviteSuccess',
    failure: 'careTeamReSendInviteFailure',
    keys: ['resendInviteFetching', 'resendInviteSuccess', 'resendInviteError'],
    service: careTeamOperations.careTeamReSendInvite,
    gives: 'innerData',
    ...write,
    after: reloadTeam,
  },
} as const satisfies Record<string, Call>;
