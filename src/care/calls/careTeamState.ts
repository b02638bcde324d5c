import type { CareTeamInitResponse } from '@/services/member/careTeamRecords';

/** A person of the contract whose care team is on show. */
interface PeoplePickerEntry {
  label: string;
  /** The person's number in the contract. */
  value: string;
}

export const careTeamState = {
  PeoplePickerValue: null as PeoplePickerEntry | null,
};

export const careTeamSetters = {
  /** The member looks at their own care team first. */
  actionCareTeamInitSuccess: (init: CareTeamInitResponse | null) => {
    const own = init?.data?.relationships?.find(({ relationship }) => relationship === 'SELF');
    return own ? { PeoplePickerValue: { label: own.firstName ?? '', value: own.personNo ?? '' } } : {};
  },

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
} as const;
