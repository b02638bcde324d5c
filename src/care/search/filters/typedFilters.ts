import { ValidationRules } from '@/components/form/ValidationRules';
import { isOutOfState } from '../../selectors';
import { myCareTeam } from '../../state';

const { actions } = myCareTeam;

/** What a member can write into the filters, and where each text is kept. */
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

/** A number that no office can have, as far as it is written. */
export const isNoPhone = (phone: string) =>
  phone !== '' && ValidationRules.validateTypeRules('PHONE', phone)?.length !== 0;

/**
 * Which of them narrow this list. Outside of the plan's state the app finds a name, and nobody knows more. A phone number
 * helps who has been given one for a part of their treatment.
 */
export function getTypedNames(root: object): readonly TypedName[] {
  if (isOutOfState(root)) return TYPED_NAMES.slice(0, 1);
  return myCareTeam.read(root).searchedFor?.service ? TYPED_NAMES : TYPED_NAMES.slice(0, -1);
}
