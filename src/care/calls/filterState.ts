import type { SearchedMember } from '@/services/member/findCareStart';

/** An option chosen from a list. */
export interface Chosen {
  value: string | number | boolean | null;
  label?: string;
}

/** What the member is looking for: a specialty, a condition or a procedure. */
export interface SpecialistType extends Chosen {
  type?: string;
  code?: string;
  categoryCode?: string | null;
  conditionSpecialtyList?: readonly string[] | string;
}

/** The values after clearing the filters. The kind of provider isn't one of the filters. */
export const NO_FILTERS = {
  zipCodeOrCity: null as string | null,
  ChangeSelectedDistance: 20 as number | null,
  ChangeDoctorName: null as string | null,
  ChangeHospitalAffiliation: null as string | null,
  ChangeMedicalGroup: null as string | null,
  ChangeProviderNumber: null as string | null,
  ChangeSOSProviderName: null as string | null,
  officePhoneNumber: null as string | null,
  ChangeSelectedSpecialistType: null as SpecialistType | null,
  ChangeSelectedPatientType: { value: false } as Chosen | null,
  ChangeSelectedGenderType: null as string | null,
  ChangeSelectedProviderLanguage: null as Chosen | null,
  ChangeSelectedStaffLanguage: null as Chosen | null,
  ChangeSelectedOfficeHours: null as Chosen | null,
  ChangeSelectedPrograms: null as Chosen | null,
  ChangeSelectedSortType: null as string | null,
  ChangeSelectedSortColumn: null as string | null,
  startNumber: 1,
  endNumber: 10,
  memberNameValue: null as SearchedMember | null,
};
