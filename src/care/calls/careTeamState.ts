import type { CareTeamInitResponse } from '@/services/member/careTeamRecords';

/** A person on the contract whose care team can be shown. */
interface PeoplePickerEntry {
  label: string;
  /** The person's number on the contract. */
  value: string;
}

export const careTeamState = {
  PeoplePickerValue: null as PeoplePickerEntry | null,
};

export const careTeamSetters = {
  /** The member's own care team is shown first. */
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
