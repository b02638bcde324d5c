import { myCareTeam } from '../../state';

const { actions } = myCareTeam;

/** What a member can write into the filters, and where each text is kept. */
export const TYPED = {
  doctorName: { key: 'ChangeDoctorName', store: actions.actionChangeDoctorName },
  hospitalAffiliation: { key: 'ChangeHospitalAffiliation', store: actions.actionChangeHospitalAffiliation },
  medicalGroup: { key: 'ChangeMedicalGroup', store: actions.actionChangeMedicalGroup },
  providerNumber: { key: 'ChangeProviderNumber', store: actions.actionChangeProviderNumber },
} as const;

export type TypedName = keyof typeof TYPED;
export const TYPED_NAMES = Object.keys(TYPED) as TypedName[];

type Typed = Readonly<Record<TypedName, string>>;

type Sought = typeof myCareTeam.initialState;

export const typedIn = (sought: Sought): Typed => ({
  doctorName: sought.ChangeDoctorName ?? '',
  hospitalAffiliation: sought.ChangeHospitalAffiliation ?? '',
  medicalGroup: sought.ChangeMedicalGroup ?? '',
  providerNumber: sought.ChangeProviderNumber ?? '',
});
