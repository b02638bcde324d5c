import { ValidationRules } from '@/components/form/ValidationRules';
import { isOutOfState } from '../../selectors';
import { myCareTeam } from '../../state';

const { actions } = myCareTeam;

/** The filters that members type, and where each text is stored. */
export const TYPED = {
  doctorName: { key: 'ChangeDoctorName', store: actions.actionChangeDoctorName },
  hospitalAffiliation: { key: 'ChangeHospitalAffiliation', store: actions.actionChangeHospitalAffiliation },
  medicalGroup: { key: 'ChangeMedicalGroup', store: actions.actionChangeMedicalGroup },
  providerNumber: { key: 'ChangeProviderNumber', store: actions.actionChangeProviderNumber },
  officePhoneNumber: { key: 'officePhoneNumber', store: actions.changeOfficePhoneNumber },
} as const;

export type TypedName = keyof typeof TYPED;
const TYPED_NAMES = Object.keys(TYPED) as TypedName[];

type Typed = Readonly<Record<TypedName, string>>;

type Sought = typeof myCareTeam.initialState;

export const typedIn = (sought: Sought): Typed => ({
  doctorName: sought.ChangeDoctorName ?? '',
  hospitalAffiliation: sought.ChangeHospitalAffiliation ?? '',
  medicalGroup: sought.ChangeMedicalGroup ?? '',
  providerNumber: sought.ChangeProviderNumber ?? '',
  officePhoneNumber: sought.officePhoneNumber ?? '',
});

/** True for a text that isn't a complete phone number. */
export const isNoPhone = (phone: string) =>
  phone !== '' && ValidationRules.validateTypeRules('PHONE', phone)?.length !== 0;

/**
 * The typed filters that this list supports. Outside the plan's state, only names work, because the app filters these
 * itself. Phone numbers are for members who were given one for a part of their treatment.
 */
export function getTypedNames(root: object): readonly TypedName[] {
  if (isOutOfState(root)) return TYPED_NAMES.slice(0, 1);
  return myCareTeam.read(root).searchedFor?.service ? TYPED_NAMES : TYPED_NAMES.slice(0, -1);
}
