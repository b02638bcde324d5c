import { coming } from '@/module/coming';

export const signedOutRoutes = {
  /** With `registrationFlow` people first choose whether they are members or caregivers. */
  registration: coming<{ registrationFlow?: boolean }>(),
  registrationType: coming(),
  delegateRegistration: coming(),
  delegateRegistrtionWelcome: coming(),
  resetPassword: coming(),
  forgotUserID: coming(),
};
