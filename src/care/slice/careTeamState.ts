/*
 * Holds whose care team is on show and what the member is about to remove, with the rules by which
 * actions change them. In the setters, a string names the field that takes the action's payload,
 * while a function returns just the fields to change. The clearing setters empty message fields
 * that careTeamState doesn't declare, and their lists overlap without being the same.
 */
import type {
  CareTeamInitResponse,
  CareTeamProvider,
  FriendsAndFamilyMember,
} from '@/services/member/careTeamRecords';

/** A person of the contract whose care team is on show. */
interface PeoplePickerEntry {
  label: string;
  /** The person's number in the contract. */
  value: string;
}

export const careTeamState = {
  PeoplePickerValue: null as PeoplePickerEntry | null,
  /** Whom the member is about to remove. */
  delProvider: null as CareTeamProvider | null,
  idToDelete: null as string | null,
  isEmergencyContact: false,
};

export const careTeamSetters = {
  actionChangePeoplePickerValue: 'PeoplePickerValue',
  actionDelProviderRequest: 'delProvider',
  // An absent id becomes null, the value that idToDelete starts with.
  deleteCareProfile: ({ id }: FriendsAndFamilyMember) => ({ idToDelete: id ?? null }),
  changeIsEmergencyContact: 'isEmergencyContact',

  /** The member looks at their own care team first. */
  actionCareTeamInitSuccess: (init: CareTeamInitResponse | null) => {
    // Without an entry marked SELF, the empty patch leaves an earlier choice as it is.
    const own = init?.data?.relationships?.find(({ relationship }) => relationship === 'SELF');
    return own ? { PeoplePickerValue: { label: own.firstName ?? '', value: own.personNo ?? '' } } : {};
  },

  // Also empties DeletePPOSuccess and updateFavoriteProviderSuccess, but not AddHMOSuccess and
  // AddPPOSuccess, which clearPCPMessages handles.
  clearErrorMessages: () => ({
    AddHMOError: null,
    AddPPOError: null,
    DeletePPOError: null,
    DeletePPOSuccess: null,
    updateFavoriteProviderSuccess: null,
    updateFavoriteProviderError: null,
    careTeamUpdateError: null,
    resendInviteError: null,
    friendsAndFamilyError: null,
    careTeamError: null,
    deleteCareProfileError: null,
  }),
  clearMessages: () => ({
    updateCareTeamSuccess: null,
    updateCareTeamError: null,
    deleteFavoriteProviderError: null,
    deleteFavoriteProviderSuccess: null,
    deleteCareProfileError: null,
    deleteCareProfileSuccess: null,
    careTeamUpdateSuccess: null,
    updateFavoriteProviderError: null,
    updateFavoriteProviderSuccess: null,
  }),
  clearPCPMessages: () => ({
    AddHMOSuccess: null,
    AddHMOError: null,
    AddPPOSuccess: null,
    AddPPOError: null,
  }),
} as const;
