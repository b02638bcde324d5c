/*
 * Defines the requests behind the member's care team: reading it, sharing access with friends and
 * family, keeping favourite providers and linking primary care physicians. Each entry joins an
 * HTTP verb, a path template and, where there is a body, a description of it, while the type
 * arguments fix what a caller passes in and gets back. Most changes answer with the same outcome
 * type, whose response code can sit at the top level or inside `data`.
 */
import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type {
  CareTeamOutcome,
  CareTeamRequest,
  CareTeamResponse,
  FriendsAndFamilyInvitation,
  FriendsAndFamilyMember,
  FriendsAndFamilyUpdate,
  HmoPhysician,
  NewFavoriteProvider,
  PlanKind,
  PpoPhysician,
  RemovedCareProfile,
  RemovedFavoriteProvider,
  VirtualHealth,
  VirtualHealthRequest,
} from './careTeamRecords';
import type { ContentItem, ContentRequest } from './content';

/**
 * These helpers are bound to 'member', so a request to another back end needs its own
 * `operationsOf` call, as `chatBotApi` does with 'chat'.
 */
const { post, put, remove } = operationsOf('member');

/**
 * The verb carries meaning: on the friendsAndFamily path, PUT changes an existing person and POST
 * invites a new one. Entries with a field list name what goes in the body, so a new property on
 * `HmoPhysician` also has to be added to the list in `addHMO`. `satisfies` checks each entry yet
 * keeps its own request and response types.
 */
export const careTeamOperations = {
  getMyCareTeam: post<CareTeamRequest, CareTeamResponse>('/mycareteam/careTeams?{tx}', 'request'),
  updateCareTeam: put<FriendsAndFamilyUpdate, CareTeamOutcome>(
    '/mycareteam/friendsAndFamily?{tx}',
    'request',
  ),
  putMyCareTeamUpdate: post<FriendsAndFamilyInvitation, CareTeamOutcome>(
    '/mycareteam/friendsAndFamily?{tx}',
    'request',
  ),
  deleteMyCareProfile: post<RemovedCareProfile, CareTeamOutcome>(
    '/mycareteam/removeFriendsAndFamily?{tx}',
    'request',
  ),
  careTeamReSendInvite: post<{ id: string | null; plan?: PlanKind; partyId?: string }, CareTeamOutcome>(
    '/mycareteam/resendInvite?{tx}',
    'request',
  ),
  getFriendsAndFamily: post<CareTeamRequest, Envelope<{ friendsAndFamily?: FriendsAndFamilyMember[] }>>(
    '/mycareteam/getFriendsAndFamily?{tx}',
    'request',
  ),
  careTeamUpdateVirtualHealthRequest: post<VirtualHealthRequest, Envelope<VirtualHealth>>(
    '/mycareteam/virtualHealth?{tx}',
    'request',
  ),
  getCareTeamAgeInContent: post<ContentRequest, Envelope<ContentItem[]>>(
    '/mycareteam/contentItems?{tx}',
    'request',
  ),
  getFavoriteProviderUpdate: put<NewFavoriteProvider, CareTeamOutcome>(
    '/mycareteam/favoriteProvider?{tx}[&personNumber={personNo}]',
    {
      ...eachGiven<NewFavoriteProvider>(
        '',
        'firstName',
        'middleName',
        'lastName',
        'providerId',
        'addressKey',
        'primarySpecialty',
        'cvNum',
      ),
      action: 'add',
    },
  ),
  deleteFavoriteProvider: remove<RemovedFavoriteProvider, CareTeamOutcome>(
    '/mycareteam/favoriteProvider?{tx}[&personNumber={personNo}]&addressKey={providerAddressKey}&providerId={providerKey}',
  ),
  addHMO: put<HmoPhysician, CareTeamOutcome>(
    '/mycareteam/pcp?language={language}&personNumber={personNumber}&{tx}',
    eachGiven(
      null,
      'ostrelcvProviderId',
      'providerFirstName',
      'providerLastName',
      'requestEffectiveDate',
      'tarnellAssignedSuffixNumber',
    ),
  ),
  addPPO: put<PpoPhysician, CareTeamOutcome>(
    '/mycareteam/pcp/ppo?{tx}',
    eachGiven(
      null,
      'providerId',
      'firstName',
      'lastName',
      'middleName',
      'effectiveDate',
      'addressKey',
      'tarnellAssignedNumber',
      'nationalProviderNumber',
      'tarnellAssignedSuffixNumber',
    ),
  ),
  /** `id` identifies the link between the member and the physician. */
  deletePPO: remove<{ id: string; plan?: PlanKind }, CareTeamOutcome>('/mycareteam/pcp/ppo?{tx}&id={id}'),
} satisfies Record<string, Operation>;
