import { coming } from '@/module/coming';

export const signedOutRoutes = {
  registration: () => import('./RegistrationContainer'),
  registrationType: coming(),
  delegateRegistration: () => import('./CaregiverRegistrationContainer'),
  delegateRegistrtionWelcome: coming(),
  resetPassword: () => import('./ResetPasswordContainer'),
  forgotUserID: () => import('./ForgotUserIdContainer'),
};
